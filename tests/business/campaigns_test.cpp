/*
 * Runs marketing and fan campaigns through the dialogs of their rooms and checks what they bring,
 * what they cost and when a series stops. Start or Choose opens a campaign, WorkOff does its work
 * at once, and SitThrough lets the game finish it and begin the next. Booked gives the amount
 * booked under a heading since it was last asked for that heading, so the order of these calls
 * matters.
 */
#include "building/construction.hpp"
#include "business/campaigns.hpp"
#include "business/firm.hpp"
#include "rooms/roomTask.hpp"

// Campaigns for hype and for fans, played by buttons.

namespace {

using namespace RoomType;

struct Campaigns : Firm {
    // Sets both switches each time, so a case does not inherit those of the case before. The frame
    // lets the list follow them, as Full can lock it, before a row is pressed.
    void Start(int kind, bool repeat = false, bool untilFull = false) {
        Choose(marketing, "Marketing", {"GAMES"});
        player.widget("Automatic").check(repeat);
        player.widget("Full").check(untilFull);
        player.frame();
        player.pressRow(size_t(kind));
    }
    // Does the work of the room at once, for as long as it has any. Gives the number of campaigns.
    int WorkOff(int typ) {
        int campaigns = 0;
        // The job is looked up anew in each pass, because a series replaces it. The limit of 20
        // ends a series that would otherwise never stop.
        for (; RoomOf(typ).JobAs<RoomTask>() && campaigns < 20; ++campaigns) {
            RoomTask& task = *RoomOf(typ).JobAs<RoomTask>();
            task.Work(task.kind().work, float(task.punkteMax));
            SitThrough(player);
        }
        return campaigns;
    }
    Main<marketingScript> markS;
};

TEST_F(Campaigns, RaiseTheHypeUpToTheirLimitAndRepeatWhileThatHelps) {
    Build(marketing);
    gameScript& game = OwnGame("Hyped");
    markS->marketing_needpoints = {100, 250, 500, 800, 1500, 2500};
    // Kind 5 adds 25,000, and hype counts as full from 40,000. Until full, it therefore runs at 0
    // and 25,000 and ends at 50,000, while without that switch it goes on to 75,000 for as long as
    // three payments last. A campaign beyond its own limit is paid once, adds nothing and is not
    // repeated.
    const struct {
        const char* why;
        int kind;
        bool repeat, untilFull;
        float before, after;
        int campaigns;
        int affordable = 100;
    } cases[] = {{"one", 1, false, false, 0, 2500, 1},
                 {"up to its limit", 0, true, false, 2500, 5000, 3},
                 {"beyond its limit", 0, true, false, 6000, 6000, 1},
                 {"until full", 5, true, true, 0, 50'000, 2},
                 {"the other switch alone", 5, false, true, 40'000, 65'000, 1},
                 {"while the money lasts", 5, true, false, 0, 75'000, 3, 3}};
    for (const auto& c : cases) {
        SCOPED_TRACE(c.why);
        const int price = markS->marketing_preis[c.kind];
        mS->money = int64_t(price) * c.affordable;
        game.marketing = c.before;
        game.ausgaben_marketing = 0;
        Start(c.kind, c.repeat, c.untilFull);
        EXPECT_EQ(WorkOff(marketing), c.campaigns);
        EXPECT_EQ(game.marketing, c.after);
        // Both the books and the game's own costs must count each repeat, not just the first
        // campaign.
        EXPECT_EQ(Booked(AusgabenMarketing), price * c.campaigns);
        EXPECT_EQ(game.ausgaben_marketing, price * c.campaigns);
    }
    // The last case has spent its three payments to the last dollar, so even the first campaign on
    // the list can't be paid.
    Start(0);
    EXPECT_TRUE(player.sees("Not enough money"));
    EXPECT_FALSE(RoomOf(marketing).IsOnWork());

    game.marketing = 40'000;
    player.widget("Automatic").check(true);
    for (bool untilFull : {true, false}) {
        player.widget("Full").check(untilFull);
        player.frame();
        EXPECT_NE(player.widget("List").interactable(), untilFull) << "it is full already";
    }
}

TEST_F(Campaigns, AreRefundedWhenCancelledAndLostWithTheirGameOrRoom) {
    Build(marketing);
    Build(office);
    const gameScript& first = OwnGame("First");
    OwnGame("Second");
    ForgetBookings();
    Start(2);
    // Work has begun but is far from done, and the whole price still comes back.
    RoomOf(marketing).JobAs<RoomTask>()->Work(WorkPointKind::marketing, 100);
    Choose(marketing, "Abbrechen");
    SitThrough(player);
    EXPECT_EQ(Booked(UmsatzSonstiges), markS->marketing_preis[2]);

    // Withdrawing the game ends the series without a refund, and the series must not pass to the
    // other game.
    Start(2, true);
    Withdraw(player, first);
    SitThrough(player);
    EXPECT_FALSE(RoomOf(marketing).IsOnWork());
    EXPECT_EQ(Booked(UmsatzSonstiges), 0);

    Start(2, true);
    EXPECT_EQ(RoomOf(marketing).JobAs<RoomTask>()->Title(), "Second");
    RoomAbreissen(RoomOf(marketing));
    SitThrough(player);
    EXPECT_EQ(world().tagged("Marketing").size(), 0u);
    EXPECT_EQ(first.marketing + GameNamed("Second").marketing, 0);
    // Three campaigns were paid for: the cancelled one, the one whose game went and the one whose
    // room went. The refund was booked elsewhere and doesn't lower this sum.
    EXPECT_EQ(Booked(AusgabenMarketing), 3 * markS->marketing_preis[2]);
}

TEST_F(Campaigns, ForAConsoleHaveTheirEffectEvenIfSavedBetweenLastPointAndEnd) {
    Build(marketing);
    // Looks the console up at each use, since restoring a save replaces the objects and a
    // reference from before would dangle.
    const auto console = []() -> platformScript& {
        return *world().find<platformScript>(platformScript::PC);
    };
    console().player = console().complete = true;
    Choose(marketing, "Marketing", {"KONSOLE", "TARGET", "#0", "#1"});
    // Fills in the last point without letting a frame pass, so the save catches a campaign that is
    // worked off but has not had its effect.
    RoomOf(marketing).JobAs<RoomTask>()->Work(WorkPointKind::marketing,
                                              float(markS->marketing_needpoints[1]));
    ASSERT_TRUE(Main<saveScript>()->SaveBuffer(1));
    player.restore(1);
    SitThrough(player);
    EXPECT_EQ(console().marketing, markS->Hype(1));
    EXPECT_EQ(world().tagged("Marketing").size(), 0u);
}

TEST_F(Campaigns, ForFansWinOneForEachPointAndArePaidEachTime) {
    Build(support);
    const Main<supportScript> supS;
    const int fans = mS->fans, price = supS->fanaktion_preis[1];
    // One dollar short of three campaigns, so the series has to end after the second.
    mS->money = 3 * price - 1;
    Choose(support, "Support", {"Automatic", "#1"});
    // Fans come with whole points while the work goes on: 1.9 points win one. WorkOff then adds
    // the full points of both campaigns on top.
    RoomOf(support).JobAs<RoomTask>()->Work(WorkPointKind::fanCampaign, 1.9f);
    EXPECT_EQ(mS->fans, fans + 1);
    EXPECT_EQ(WorkOff(support), 2);
    EXPECT_EQ(mS->fans, fans + 1 + 2 * supS->Fans(1));
    EXPECT_EQ(Booked(AusgabenSupport), 2 * price);

    ForgetBookings();
    Choose(support, "Support", {"#0"});
    Choose(support, "Abbrechen");
    SitThrough(player);
    EXPECT_EQ(Booked(UmsatzSonstiges), supS->fanaktion_preis[0]);
}

TEST_F(Campaigns, AndOtherJobsBeginWithoutRepeatsAfterASeriesHasEnded) {
    OwnGame("Reported");
    const struct {
        int typ;
        const char* option;
        std::vector<std::string> toList;
    } lists[] = {{support, "Support", {}},
                 {marketing, "Marketing", {"GAMES"}},
                 {training, "Training", {}},
                 {qualityAssurance, "Spielbericht", {"CREATE"}}};
    for (const auto& [typ, option, toList] : lists) {
        Build(typ);
        Choose(typ, option, toList);
        player.pressAll({"Automatic", "#0"});
        EXPECT_TRUE(RoomOf(typ).job->automatic) << option;
        Choose(typ, "Abbrechen");
        SitThrough(player);
        // The earlier series was started with the switch on. It must be off when the list opens
        // again, or the next job would repeat unasked.
        Choose(typ, option, toList);
        EXPECT_FALSE(player.widget("Automatic").checked()) << option;
        SitThrough(player);
    }
}

// The prices are data, and nothing else ties them to the rules of the market.
TEST_F(Campaigns, PayForThemselvesWithADecentGame) {
    // Sells a fresh game for 50 weeks and gives its income less the production of the copies sold.
    // The huge stock keeps it from selling out, and ending its sales keeps it from going on beside
    // the next trial.
    const auto margin = [&](float hype) {
        gameScript& game = OwnGame("Trial");
        game.marketing = hype;
        game.devKosten = 200'000;
        game.lagerbestand = 10'000'000;
        for (int week = 0; week < 50; ++week)
            game.UpdateVerkauf();
        game.verkaufEnde = true;
        return game.income - game.verkauftInsgesamt * game.produktionskosten;
    };
    const int64_t plain = margin(0);
    // The hype must bring more than twice its price over the same game without any: a campaign for
    // 10,000 has to add more than 20,000.
    for (int kind = 0; kind < campaignKinds; ++kind)
        EXPECT_GT(margin(markS->Hype(kind)) - plain, 2 * markS->marketing_preis[kind]) << kind;
}

} // namespace
