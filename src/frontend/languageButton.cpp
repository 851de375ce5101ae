#include "company/mainScript.hpp"
#include "engine/store/preferences.hpp"
#include "text/textFiles.hpp"
#include "text/textScript.hpp"

// A row of the languages, in its own language; hidden if there are no texts in it. Its part "Mark" shows
// which one is set.
class languageButton : public Component {
public:
    int sprache = 0; // its place in `languages`

    void start() override {
        const Language& language = languages[size_t(sprache)];
        Widget& row = *object().get<Widget>();
        row.part("Text").text(language.name);
        row.onClick([this] { Action(); });
        const std::string code(language.code);
        if (!HasLines(code + "/Text_" + code)) row.show(false);
    }
    void step(float) override { object().get<Widget>()->part("Mark").show(mS_->sprache == sprache); }

private:
    void Action() {
        mS_->sprache = sprache;
        preferences().set("sprache", sprache);
        preferences().save();
        tS_->LoadText(sprache);
        mS_->SetFontLanguage();
    }

    Main<mainScript> mS_;
    Main<textScript> tS_;
};

static const auto known = component<languageButton>().data<&languageButton::sprache>();
