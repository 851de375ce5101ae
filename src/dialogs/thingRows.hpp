#pragma once
#include "company/numbers.hpp"
#include "dialogs/ranked.hpp"
#include "text/condition.hpp"
#include "text/figures.hpp"

#include "market/platformScript.hpp"
#include "market/publisherScript.hpp"
#include "research/engineScript.hpp"

// How genres, platforms, engines and the like look in lists and forms. data/words/things.lua has the parts.

// Shows its lock sign, and takes no click.
void Lock(Widget& button, bool locked);
// The same until the studio has unlocked this. Its tooltip says how.
void LockUntil(Widget& button, bool Unlocks::*unlock);
// A `field`. One that is `missing` asks for attention.
void ShowField(Row field, const Picture& picture, std::string_view text, bool missing = false);
void ShowOption(Row option, const Picture& picture, std::string_view name, bool chosen = false);
// The same for one that has its price below it. Its picture is the one with this number in a folder.
void ShowOffer(Row option, const char* folder, int number, std::string_view name, std::string_view price,
               bool chosen);
// For fills: a list of jobs opens for a room that has none, so whatever went on there by itself has ended,
// and the switch "Automatic" is off.
void ResetRepeats();
// A part that is only there for completeness.
void Fade(Widget& part, bool faded);
// The number in an input field, within these limits, which its tooltip names. The field shows it as soon as
// the player has written it.
int Entered(Widget& field, int least, int most, int ifEmpty);

// Of a genre or topic: the studio's "Stars" of experience, and the sign "Trend" if it is in or out of
// fashion.
void ShowStanding(Row row, int stars, bool trend, bool antiTrend);
void ShowGenre(Row row, int genre);
void ShowTopic(Row row, int topic);
void ShowLanguage(Row row, int language);
void ShowLanguages(Row flags, std::span<const bool> spoken);
void ShowFeature(Row row, int feature);
void ShowLicence(Row row, int licence);
void ShowProtection(Row row, int system);
void ShowPlatform(Row row, const platformScript& platform);
void ShowConsole(Row row, const platformScript& console); // in a `consolelist`
void ShowPublisher(Row row, const publisherScript& publisher);
void ShowEngine(Row row, const engineScript& engine);

// A `meter` of a page or a row.
void ShowMeter(const auto& parts, const std::string& name, double percent) {
    parts[name + " Bar"].fill(float(RoundEven(percent) / 100)); // none for 0%
    parts[name].text(Percent(percent));
}

// The `onlineplayers` of a question that would take their servers away; nothing shows if nobody plays.
void ShowOnlinePlayers(const Page& page, int64_t players);

Picture FitPicture(bool fits);
Picture LicencePicture(int licence);
std::string TargetGroupName(int group);
Picture TargetGroupPicture(int group);
Picture TopicPicture(int topic);
Picture TypePicture(int gameType);
Picture FeatureGroupPicture(int group); // by `features_typ`

// `price` is the one that the rows show.
std::vector<Ranked<platformScript>::Heading>
PlatformHeadings(int platformScript::*price = &platformScript::devKitPreis);
std::vector<Ranked<publisherScript>::Heading> PublisherHeadings();
std::vector<Ranked<engineScript>::Heading> EngineHeadings();

// The `featurelists` of a page.
void FillFeatures(const Page& page, const std::function<bool(int)>& listed, std::function<bool(int)> chosen,
                  const std::function<void(int)>& click, std::function<bool(int)> fixed = {});
