#include "frontend/languageButton.hpp"
#include "company/mainScript.hpp"
#include "engine/store/preferences.hpp"
#include "text/textFiles.hpp"
#include "text/textScript.hpp"

static const auto known = component<languageButton>().data<&languageButton::sprache>();

void languageButton::start() {
    const Language& language = languages[size_t(sprache)];
    Widget& row = *object().get<Widget>();
    row.part("Text").text(language.name);
    row.onClick([this] { Action(); });
    const std::string code(language.code);
    if (!HasLines(code + "/Text_" + code)) row.show(false);
}

void languageButton::step(float) {
    object().get<Widget>()->part("Mark").show(mS_->sprache == sprache);
}

void languageButton::Action() {
    mS_->sprache = sprache;
    preferences().set("sprache", sprache);
    preferences().save();
    tS_->LoadText(sprache);
    mS_->SetFontLanguage();
}
