/*
 * Collects news and advice in two separate queues, each message with the messageTime of
 * mainScript. The hints go through AddGuy, and only while beraterHinweise is false, so that flag
 * being true means silence. The queues are public and nothing here lets their time pass; that is
 * up to whoever shows them.
 */
#include "interface/newsScript.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "text/placeholders.hpp"
#include "text/textScript.hpp"

static const auto known = component<newsScript>();

void newsScript::AddNachricht(std::string_view title, std::string_view text, const Picture& picture) {
    news.add({std::string(title), std::string(text), picture}, mS_->messageTime);
    mS_->PlaySound("SoundNachricht");
}

void newsScript::AddGuy(std::string text) {
    // Asked before the message joins, so that advice arriving while some is on show makes no
    // further sound.
    if (!advice.first()) mS_->PlaySound("SoundMitarbeiterHinweis");
    advice.add({"", std::move(text), {}}, mS_->messageTime);
}

void newsScript::SetGameHinweis(int hint, std::string_view name, std::string_view studio) {
    if (!mS_->beraterHinweise)
        AddGuy(Filled(Filled(tS_->gameHinweis[hint], "<name>", name), "<firma>", studio));
}

void newsScript::TellOfRelease(std::string_view game, std::string_view seller) {
    constexpr int hint = 12;
    SetGameHinweis(hint, game, seller);
    // Outside the check in SetGameHinweis, so the same line is written down even when it isn't
    // spoken.
    Main<logicScript>()->AddHistory(
        Filled(Filled(tS_->gameHinweis[hint], "<name>", game), "<firma>", seller));
}

void newsScript::SetMitarbeiterHinweis(int complaint) {
    if (!mS_->beraterHinweise) AddGuy(tS_->mitarbeiterHinweis[complaint]);
}
