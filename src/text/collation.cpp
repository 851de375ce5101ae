/*
 * Turns a name into ICU sort-key bytes for the current language, so that plain string comparison
 * puts names in order.
 */
#include "text/collation.hpp"
#include "company/mainScript.hpp"
#include "text/textScript.hpp"
#include <unicode/coll.h>

static const icu::Collator* CollatorOf(int language) {
    // One collator for each language number, made on first use. The map owns it, so the pointer
    // handed out stays valid.
    static std::map<int, std::unique_ptr<icu::Collator>> made;
    std::unique_ptr<icu::Collator>& collator = made[language];
    if (collator) return collator.get();
    UErrorCode status = U_ZERO_ERROR;
    collator.reset(icu::Collator::createInstance(languages.at(size_t(language)).locale, status));
    if (collator) collator->setAttribute(UCOL_NUMERIC_COLLATION, UCOL_ON, status);
    return collator.get();
}

std::string CollationKey(std::string_view name) {
    const icu::Collator* collator = CollatorOf(Main<mainScript>()->sprache);
    if (!collator) return std::string(name);
    const auto text = icu::UnicodeString::fromUTF8({name.data(), int(name.size())});
    // A first guess at the size. getSortKey returns the length it needs, so a short buffer is
    // enlarged and filled again.
    std::string key(2 * name.size() + 16, '\0');
    for (bool fits = false; !fits;) {
        const int length =
            collator->getSortKey(text, reinterpret_cast<uint8_t*>(key.data()), int(key.size()));
        fits = size_t(length) <= key.size();
        key.resize(size_t(length));
    }
    return key;
}
