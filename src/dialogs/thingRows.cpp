/*
 * Fills the widgets of rows and fields for the things a player picks or looks up, such as genres,
 * licences, platforms and engines. Many rows begin with ShowOption for picture and name and then
 * add their own figures. ShowOption also sets the chosen mark, so a caller with a mark of its own
 * must set it afterwards. Names and figures are largely looked up in tS_ and mS_ by the thing's
 * number, which has to be a valid index unless a function handles negative ones itself.
 */
#include "dialogs/thingRows.hpp"
#include "company/hue.hpp"
#include "company/mainScript.hpp"
#include "engine/ui/ui.hpp"
#include "games/homeLanguage.hpp"
#include "text/figures.hpp"
#include "text/textScript.hpp"

static const Main<mainScript> mS_;
static const Main<textScript> tS_;

void Lock(Widget& button, bool locked) {
    button.interactable(!locked);
    button.part("Lock").show(locked);
}

// An empty condition means that nothing stands in the way any more, and the button is free.
void LockUntil(Widget& button, bool Unlocks::*unlock) {
    const std::string condition = Condition(unlock);
    Lock(button, !condition.empty());
    button.tooltip(HowToUnlock(condition));
}

void ResetRepeats() {
    if (!mS_->returned) Page()["Automatic"].check(false);
}

void ShowField(Row field, const Picture& picture, std::string_view text, bool missing) {
    // An empty picture, such as TopicPicture gives for a negative topic, is replaced by the
    // placeholder icon.
    field["Picture"].picture(picture ? picture : Picture("Icons/empty"));
    field["Text"].text(text);
    // Stopped as well as started, so that the beckoning ends once nothing is missing.
    missing ? field["Picture"].play("beckon") : field["Picture"].stop();
}

void ShowOption(Row option, const Picture& picture, std::string_view name, bool chosen) {
    option["Picture"].picture(picture);
    option["Name"].text(name);
    option->chosen(chosen);
}

void ShowOffer(Row option, const char* folder, int number, std::string_view name, std::string_view price,
               bool chosen) {
    ShowOption(option, Picture(std::string(folder) + "/" + std::to_string(number)), name, chosen);
    option["Price"].text(price);
}

void Fade(Widget& part, bool faded) {
    part.alpha(faded ? 0.3f : 1);
}

// Gives a number within the range even for an empty field. If Typed yields nothing, ifEmpty is
// clamped: with least 1, most 10 and ifEmpty 0 the result is 1. least must not exceed most, as
// std::clamp demands.
int Entered(Widget& field, int least, int most, int ifEmpty) {
    const std::optional<int> typed = Typed(field.text(), least, most);
    const int number = typed.value_or(std::clamp(ifEmpty, least, most));
    // While the field has the focus its text is left alone, so that an emptied field isn't
    // refilled during typing. Without the focus, or once most is reached, the text is brought in
    // line with the number.
    if (typed == most || ui().focused() != &field) field.text(std::to_string(number));
    // The largest int stands for no upper limit, and then no range is shown.
    if (most < std::numeric_limits<int>::max()) field.tooltip(Amount(least) + " – " + Amount(most));
    return number;
}

Picture TopicPicture(int topic) {
    return topic < 0 ? Picture() : Picture("Topics/" + std::to_string(topic));
}

void ShowStanding(Row row, int stars, bool trend, bool antiTrend) {
    row["Stars"].picture(Stars(stars));
    row["Trend"].show(trend || antiTrend);
    // With neither trend this picks the down arrow, but the icon is hidden then.
    row["Trend"].picture(Picture(trend ? "Icons/trend_up" : "Icons/trend_down"));
    row["Trend"].tooltip(Caption(trend ? "In fashion" : "Out of fashion"));
}

static void ShowSubject(Row row, int stars, bool trend, bool antiTrend) {
    ShowStanding(row, stars, trend, antiTrend);
    if (trend || antiTrend) row["Name"].textColor(mS_->colors.at(antiTrend ? Hue::bad : Hue::good));
}

void ShowGenre(Row row, int genre) {
    ShowOption(row, mS_->spriteGenres[genre], tS_->genres[genre]);
    ShowSubject(row, mS_->stars_Genre[genre], genre == mS_->trendGenre, genre == mS_->trendGenreAnti);
    row->tooltip(tS_->hints_genres[genre] + "\n\n" +
                 Caption("The stars show how much experience your studio has with this genre."));
}

void ShowTopic(Row row, int topic) {
    ShowOption(row, TopicPicture(topic), tS_->themen[topic]);
    ShowSubject(row, mS_->stars_Themen[topic], topic == mS_->trendThema, topic == mS_->trendThemaAnti);
}

// Walks the countries from 1 up and takes the first whose home language matches. The match is the
// only way out of the loop, so each language needs at least one country in HomeLanguage.
static const Picture& FlagOf(int language) {
    int country = 1; // English has the flag of England
    while (HomeLanguage(country) != language)
        ++country;
    return mS_->spriteFlaggen[country];
}

void ShowLanguage(Row row, int language) {
    ShowOption(row, FlagOf(language), tS_->sprache[language]);
}

void ShowLanguages(Row row, std::span<const bool> spoken) {
    // The position in spoken is the language's number. Languages that aren't spoken keep their
    // flag, only faded, so the row needs a Flag widget for each entry.
    for (int language = 0; language < int(spoken.size()); ++language) {
        Widget& flag = row[Numbered("Flag", language)];
        flag.picture(FlagOf(language));
        flag.tooltip(tS_->sprache[language]);
        Fade(flag, !spoken[language]);
    }
}

void ShowFeature(Row row, int feature) {
    row["Picture"].picture(mS_->spriteFeatures[feature]);
    row["Name"].text(tS_->features[feature]);
    row["Price"].text(Dollars(mS_->featuresCosts[feature]));
    row->tooltip(tS_->hints_features[feature]);
}

Picture FitPicture(bool fits) {
    return Picture(fits ? "Icons/fits" : "Icons/fits_not");
}

Picture LicencePicture(int licence) {
    constexpr const char* kinds[] = {"Icons/film", "Icons/book", "Icons/sport", "Icons/esport"};
    // A negative licence becomes kind -1 without touching lizenz_art. The check below turns it,
    // like a kind of 4 or more, into an empty picture.
    const int kind = licence < 0 ? -1 : mS_->lizenz_art[licence];
    return kind >= 0 && kind < int(std::size(kinds)) ? Picture(kinds[kind]) : Picture();
}

void ShowLicence(Row row, int licence) {
    ShowOption(row, LicencePicture(licence), tS_->lizenz[licence]);
    ShowMeter(row, "Popularity", mS_->lizenz_beliebtheit[licence]);
    row["Games"].text(Amount(mS_->lizenz[licence]));
    row["Price"].text(Dollars(mS_->lizenz_preis[licence]));
}

void ShowProtection(Row row, int system) {
    row["Name"].text(tS_->kopierschutz[system]);
    ShowMeter(row, "Effect", mS_->kopierschutz_leistung[system]);
    row["Cost"].text(Dollars(mS_->kopierschutz_devKosten[system]));
    row["Price"].text(Dollars(mS_->kopierschutz_preis[system]));
}

void ShowPlatform(Row row, const platformScript& platform) {
    // Only a machine of the player's own can count as unfinished: player true and complete false
    // gives false, while another maker's platform is out whatever complete says. The price is
    // shown in either case.
    const bool out = platform.complete || !platform.player;
    ShowOption(row, platform.pic_sprite, platform.platformName);
    if (platform.player) row["Name"].textColor(mS_->colors.at(Hue::own));
    row["Stars"].picture(Stars(platform.stars));
    row["Size"].picture(mS_->spriteSizes[platform.maxSize]);
    row["Date"].text(out ? Date(platform.jahr, platform.monat, platform.woche) : Caption("In development"));
    row["Games"].text(out ? Amount(platform.games) : "---");
    row["Share"].text(out ? Percent(platform.marketshare, 1) : "---");
    row["Price"].text(Dollars(platform.devKitPreis));
}

// Looks at complete alone, without ShowPlatform's test for the maker, and so suits lists of the
// player's own consoles.
void ShowConsole(Row row, const platformScript& console) {
    ShowOption(row, console.pic_sprite, console.platformName);
    row["Date"].text(console.complete ? Date(console.jahr, console.monat, console.woche)
                                      : Caption("In development"));
}

void ShowPublisher(Row row, const publisherScript& publisher) {
    ShowOption(row, publisher.spriteLogo, publisher.publisherName);
    // Rounded up, so a marktDominanz of 2.1 already shows three stars.
    row["Stars"].picture(Stars(int(std::ceil(publisher.marktDominanz)), 5));
    // Hearts count from 0: a beziehung of 2 lights hearts 0 and 1 and leaves the third pale.
    for (int heart = 0; heart < 3; ++heart)
        row[Numbered("Heart", heart)].alpha(heart < publisher.beziehung ? 1 : 0.15f);
    row["Genre"].picture(mS_->spriteGenres[publisher.genre]);
    row["Fans"].text(tS_->genres[publisher.genre]);
    row["Pay"].text(Dollars(int64_t(publisher.anteil)));
}

std::vector<Ranked<publisherScript>::Heading> PublisherHeadings() {
    using P = publisherScript;
    // FANBASE sorts by the genre's number, which brings publishers of one genre together but not
    // in alphabetical order.
    return {{"GEWINN", &P::anteil},
            {"MARKT", &P::marktDominanz},
            {"BEZIEHUNG", &P::beziehung},
            {"FANBASE", &P::genre}};
}

void ShowEngine(Row row, const engineScript& engine) {
    ShowOption(row,
               mS_->spriteGenres[engine.genre] ? mS_->spriteGenres[engine.genre] : Picture("Icons/engine"),
               engine.engineName);
    row["Own"].show(engine.eigenproduktion);
    row["Genre"].text(tS_->genres[engine.genre]);
    row["Features"].text(Amount(engine.AmountFeatures()));
    row["Share"].text(Percent(engine.lizenzabgaben, 1));
    row["Price"].text(Dollars(engine.preis));
    for (const char* terms : {"Share", "Price"}) // those of an own engine only concern other studios
        Fade(row[terms], engine.eigenproduktion && !engine.engineVerkaufen);
}

std::string TargetGroupName(int group) {
    constexpr const char* names[] = {
        "Choose a target group", "Children", "Teenagers", "Adults", "Seniors", "Everyone"};
    // Shifted by one so that -1, no choice yet, finds the prompt; 0 gives Children and 4 Everyone.
    // The valid range is -1 to 4, and TargetGroupPicture shifts its pictures in the same way.
    return Caption(names[group + 1]);
}

Picture TargetGroupPicture(int group) {
    constexpr const char* pictures[] = {"Icons/empty",    "TargetGroups/0", "TargetGroups/1",
                                        "TargetGroups/2", "TargetGroups/3", "TargetGroups/4"};
    return Picture(pictures[group + 1]);
}

Picture TypePicture(int gameType) {
    constexpr const char* names[] = {"Icons/production", "Icons/server", "Icons/free_to_play"};
    return Picture(names[gameType]);
}

Picture FeatureGroupPicture(int group) {
    // FillFeatures splits the features into the same three groups, so a fourth would need a
    // picture here and a list there.
    constexpr const char* names[] = {"Icons/feature_graphics", "Icons/feature_sound", "Icons/gameplay"};
    return Picture(names[group]);
}

void ShowOnlinePlayers(const Page& page, int64_t players) {
    page["Online Players"].show(players > 0);
    page["Players"].text(Amount(players));
}

// price names the field behind PREIS, so the caller decides which price the list sorts by.
std::vector<Ranked<platformScript>::Heading> PlatformHeadings(int platformScript::*price) {
    using P = platformScript;
    return {{"MARKT", &P::marketshare}, {"DATUM", &P::jahr}, {"PREIS", price}, {"GAMES", &P::games}};
}

std::vector<Ranked<engineScript>::Heading> EngineHeadings() {
    using E = engineScript;
    return {{"PREIS", &E::preis}, {"FEATURES", &E::AmountFeatures}, {"GENRE", &E::genre}};
}

// chosen and fixed are taken by value, and the row callback keeps its own copies. fixed may be an
// empty function, which locks nothing.
void FillFeatures(const Page& page, const std::function<bool(int)>& listed, std::function<bool(int)> chosen,
                  const std::function<void(int)>& click, std::function<bool(int)> fixed) {
    constexpr int groups = 3;
    for (int group = 0; group < groups; ++group)
        Ranked(page[Numbered("Features", group)], Numbers(Feature::count))
            .where([&](int feature) { return mS_->features_typ[feature] == group && listed(feature); })
            .click(click)
            .show([chosen, fixed](Row row, int feature) {
                ShowFeature(row, feature);
                row->chosen(chosen(feature));
                row["Lock"].show(fixed && fixed(feature));
                // Reads back the lock set just above, so the order matters: a chosen feature shows
                // the lock if it is fixed and the tick otherwise, not both.
                row["Tick"].show(chosen(feature) && !row["Lock"].shown());
            });
}
