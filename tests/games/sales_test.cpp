/*
 * Checks what weekly calls of UpdateVerkauf do to a game and to the books of the company, a
 * publisher or a rival studio. The fixture puts a game with known points and scores on sale;
 * week() fixes the luck, runs one update and returns the copies sold, so a changed game can be
 * compared with a plain one. Settings of the company outlive a case, so the order of cases within
 * a test can matter. The last test lets luck run free for forty years and compares the games'
 * income with the company's money.
 */
#include "games/gameStage.hpp"

namespace {

struct Sales : GameStage {
    Sales() {
        company.schwierigkeit = Difficulty::LEGEND;
        publisher.genre = Genre::sport;
    }

    // On sale through a publisher without any influence.
    gameScript& onSale(int id = 1) {
        // The id has to be new within a test, which is why the loops count it up.
        gameScript& made = game(id);
        made.pointsGameplay = made.pointsGrafik = made.pointsSound = made.pointsTechnik = 100;
        // These three scores are the parts that FromPointsToMoney counts as 1500.
        made.wertungGrafik = made.wertungSound = made.wertungSteuerung = 50;
        // 55³ / 50 = 3327 is the press's share in FromPointsToMoney, and 55 lies in the band that
        // multiplies demand by 1.
        made.wertungGesamt = 55;
        made.devKosten = 1000000;
        // No languages, since English alone would add 500 interested people.
        made.sprache = {};
        made.fertig = made.veroeffentlicht = made.review = true;
        // The publisher that the fixture adds with id 1. Tests that sell from their own warehouse
        // set -1 afterwards.
        made.publisherID = 1;
        return made;
    }
    int week(gameScript& game) {
        world.fate.state = 7; // every week is as lucky as the next
        game.UpdateVerkauf();
        return game.verkauftDieseWoche;
    }
    // The first game on sale becomes its predecessor.
    static void Continue(gameScript& game, float score) {
        ::world().find<gameScript>(game.nachfolgerID = 1)->wertungGesamt = score;
    }
    // Initialised before the constructor's body runs, which already sets its genre.
    publisherScript& publisher = add<publisherScript>(1);
};

TEST_F(Sales, FromPointsToMoney) {
    engineScript& engine = add<engineScript>(7);
    engine.lizenzabgaben = 20;
    gameScript& sold = onSale();
    sold.engine = 7;
    // 7000 for the year, 400 for the points, 1500 for the parts, 3327 for the press and 1 to 19 for luck; in
    // 1989 the market holds 60 % of what it will.
    const int copies = week(sold);
    // In whole numbers, 12228 × 6 / 10 = 7336 copies at the least and 12246 × 6 / 10 = 7347 at the
    // most.
    EXPECT_GE(copies, (7000 + 400 + 1500 + 3327 + 1) * 6 / 10);
    EXPECT_LE(copies, (7000 + 400 + 1500 + 3327 + 19) * 6 / 10);
    EXPECT_EQ(sold.verkauftInsgesamt, copies);
    // With a publisher a copy brings 10. The engine's fee of 20 % takes 2 of them, so 8 reach the
    // company.
    EXPECT_EQ(sold.income, copies * 10);
    EXPECT_EQ(sold.engineabgabe, copies * 2);
    EXPECT_EQ(company.money, copies * 8);
    EXPECT_EQ(company.jb[UmsatzVerkauf], copies * 8);

    engine.eigenproduktion = true;
    // Back to 0, so that the check below sees the second week alone.
    company.money = 0;
    const int more = week(sold);
    EXPECT_EQ(company.money, more * 10) << "an own engine is free";
}

TEST_F(Sales, WhatMovesDemand) {
    // Set before the plain game is sold, so that it meets the same market as the cases. Only those
    // that pick this genre or topic should feel the trend.
    company.trendGenre = Genre::rpg;
    company.trendThemaAnti = 50;
    const int usual = week(onSale());
    const struct {
        const char* what;
        // Takes the company too, because month, crash and boom belong to it. Nothing resets them
        // between cases: the crash case ends Christmas, the boom ends the crash and the cheap
        // edition ends the boom, while month 10 stays until the last case. Moving one of these
        // changes what the later ones measure.
        void (*change)(gameScript&, mainScript&);
        float factor;
    } cases[] = {
        {"a target group that doesn't want it", [](gameScript& g, mainScript&) { g.zielgruppe = 1; }, 0.7f},
        {"a game for everybody", [](gameScript& g, mainScript&) { g.zielgruppe = TargetGroup::all; }, 0.9f},
        {"bugs", [](gameScript& g, mainScript&) { g.pointsBugs = 250; }, 0.9f},
        {"28 dollars", [](gameScript& g, mainScript&) { g.preis = 28; }, 0.45f},
        {"49 dollars", [](gameScript& g, mainScript&) { g.preis = 49; }, 0.2f},
        {"the same again", [](gameScript& g, mainScript&) { g.genreAbzug = 0.5f; }, 0.5f},
        {"a subsidiary's, too", [](gameScript& g, mainScript&) { g.npcID = 5, g.genreAbzug = 0.5f; }, 1},
        {"a bit of fashion", [](gameScript& g, mainScript&) { g.subgenre = Genre::rpg; }, 1.1f},
        {"a topic out of fashion", [](gameScript& g, mainScript&) { g.thema = 50; },
         0.83f}, // and without rivals
        {"a sequel to a good game", [](gameScript& g, mainScript&) { Continue(g, 85); }, 1.2f},
        {"a sequel to a poor game", [](gameScript& g, mainScript&) { Continue(g, 25); }, 0.8f},
        {"a great fair", [](gameScript& g, mainScript&) { g.messe = 0.5f; }, 1.5f},
        {"Christmas", [](gameScript&, mainScript& m) { m.monat = 12; }, 2},
        {"a crash of the market", [](gameScript&, mainScript& m) { m.monat = 10, m.gameCrash = 1; }, 0.5f},
        {"a boom", [](gameScript&, mainScript& m) { m.gameCrash = 0, m.gameBoom = 1; }, 1.5f},
        {"a cheap edition", [](gameScript& g, mainScript& m) { m.gameBoom = 0, g.budgetGame = true; }, 0.1f},
        {"a bundle", [](gameScript& g, mainScript&) { g.bundle = true; }, 0.9f * 0.6f},
        {"a subscription", [](gameScript& g, mainScript&) { g.typ = GameType::abo; }, 0.3f},
        {"a rival", [](gameScript& g, mainScript&) { g.playerGame = false, g.npcID = 5; }, 3.5f},
        {"the third week", [](gameScript& g, mainScript&) { g.wochenImVerkauf = 2; }, 1.2f},
    };
    // Game 1 is the plain one, so the cases start at 2. The sequels need it as well: Continue
    // gives it the predecessor's score, after its own week has been measured.
    int id = 1;
    for (const auto& c : cases) {
        gameScript& changed = onSale(++id);
        c.change(changed, company);
        // A margin of 2 absorbs rounding. With 7336 usual copies, a factor of 0.45 gives 3301.2.
        EXPECT_NEAR(week(changed), float(usual) * c.factor, 2) << c.what;
    }
}

TEST_F(Sales, WhatIsPaidForBringsBuyers) {
    const int usual = week(onSale());
    const struct {
        const char* what;
        void (*pay)(gameScript&, mainScript&);
        // Added to the demand instead of multiplying it. The licence brings 50 × 40 = 2000 people,
        // and so 1200 more copies.
        int interested; // of whom 60 % buy in 1989
    } cases[] = {
        {"a licence that half of the people know",
         [](gameScript& g, mainScript& m) { m.lizenz_beliebtheit.at(size_t(g.lizenz = 3)) = 50; }, 50 * 40},
        {"a copy protection of 80 %",
         [](gameScript& g, mainScript& m) { m.kopierschutz_leistung.at(size_t(g.kopierschutz = 4)) = 80; },
         80 * 20},
        {"a plain manual", [](gameScript& g, mainScript&) { g.anleitung_sw = true; }, 200},
        {"a coloured one", [](gameScript& g, mainScript&) { g.anleitung_bunt = true; }, 400},
        {"a T-shirt", [](gameScript& g, mainScript&) { g.tshirt = true; }, 800},
        {"all small extras",
         [](gameScript& g, mainScript&) {
             // Five extras at 200 people each make 1000, or 600 copies.
             g.poster = g.aufkleber = g.ballon = g.karten = g.kugelschreiber = true;
         },
         5 * 200},
        {"English", [](gameScript& g, mainScript&) { g.sprache[0] = true; }, 500},
        {"all languages", [](gameScript& g, mainScript&) { g.sprache.fill(true); }, 2030},
    };
    int id = 1;
    for (const auto& c : cases) {
        // The lists of the company keep the values from the first two cases, but a game feels them
        // only if it carries that licence or protection number.
        gameScript& changed = onSale(++id);
        c.pay(changed, company);
        EXPECT_NEAR(week(changed) - usual, c.interested * 0.6, 2) << c.what;
    }
}

TEST_F(Sales, TheScoreCountsInBands) {
    // Copies of the first week without the year's 40 %, by the rule: (8900 + score³ / 50) × band.
    const std::pair<float, float> cases[] = {{4, 89},    {9, 446},    {15, 897},   {45, 4289},  {59, 13008},
                                             {60, 6610}, {70, 15760}, {85, 27537}, {95, 52095}, {98, 69310}};
    int id = 0;
    for (auto [score, demand] : cases) {
        gameScript& rated = onSale(++id);
        rated.wertungGesamt = score;
        // The margin leaves room for luck of up to 19, even if the highest band multiplies it: 19
        // × 2.5 × 0.6 = 28.5.
        EXPECT_NEAR(week(rated), demand * 0.6, 30) << score;
    }
}

TEST_F(Sales, FansComeForDecentGamesAndLeaveAfterPoorOnes) {
    // A week takes up to 10 of them, or brings up to one for 225 of some 4,700 copies.
    for (const auto& [score, least, most] : {std::tuple(30.f, 9'900, 9'999), {60.f, 10'001, 10'200}}) {
        gameScript& rated = onSale(int(score));
        rated.wertungGesamt = score;
        // Set again for each score, as the fans belong to the company and not to the game.
        company.fans = 10'000;
        // Calls UpdateVerkauf directly, because week() would repeat the same luck. Ten weeks with
        // 10 fans lost end at 9,900, ten with 4,700 / 225 = 20 won at 10,200.
        for (int week = 0; week < 10; ++week)
            rated.UpdateVerkauf();
        EXPECT_GE(company.fans, least) << score;
        EXPECT_LE(company.fans, most) << score;
    }
}

TEST_F(Sales, TheLastBuyers) {
    gameScript& old = onSale();
    // The update counts the week that it sells, hence the 12 in the formula: 44016 / 14.4 = 3057,
    // less 2700 is 357, and less 12 % is 314.
    old.wochenImVerkauf = 11;
    // 7336 × 6 / (12 × 1.2), less (12 × 25 + 150) × 6, less 12 %.
    EXPECT_NEAR(week(old), 314, 8);

    gameScript& everybodyHasIt = onSale(2);
    // Leaves 100 owners of the platform without the game, far fewer than would buy it. The week
    // stops at those 100, and the next one still finds a handful of buyers.
    everybodyHasIt.verkauftInsgesamt = platform.verkauftInsgesamt - 100;
    EXPECT_EQ(week(everybodyHasIt), 100);
    const int again = week(everybodyHasIt);
    EXPECT_GE(again, 1);
    EXPECT_LE(again, 9);
}

TEST_F(Sales, CopiesComeFromTheWarehouse) {
    const int wanted = week(onSale());
    // Waiting buyers are served on top of the week's demand. If 7336 copies are wanted and 5000
    // are there, 2336 buyers go without; a tenth of them gives up and 10 more leave, so 2102 - 10
    // = 2092 keep waiting.
    const struct {
        int stock, waiting, sold, stockLeft, waitingThen;
    } cases[] = {
        {10000, 0, wanted, 10000 - wanted, 0},
        {10000, 500, wanted + 500, 9500 - wanted, 0},
        {5000, 0, 5000, 0, int((wanted - 5000) * 0.9) - 10},
        {0, 1000, 0, 0, int((wanted + 1000) * 0.9) - 10},
    };
    int id = 1;
    for (const auto& c : cases) {
        company.money = 0;
        gameScript& own = onSale(++id);
        // Without a publisher, copies come out of lagerbestand and bring 19 each instead of 10.
        own.publisherID = -1;
        own.lagerbestand = c.stock;
        own.warteliste = c.waiting;
        EXPECT_EQ(week(own), c.sold);
        EXPECT_EQ(own.lagerbestand, c.stockLeft);
        EXPECT_NEAR(own.warteliste, c.waitingThen, 1);
        EXPECT_EQ(company.money, c.sold * 19);
    }
}

TEST_F(Sales, NothingBeforeTheReleaseDateAndAfterTheEnd) {
    gameScript& planned = onSale();
    planned.wochen_bis_veroeffentlicht = 1;
    EXPECT_EQ(week(planned), 0);
    EXPECT_EQ(planned.wochenImVerkauf, 0);
    EXPECT_GT(week(planned), 0);
    planned.verkaufEnde = true;
    week(planned);
    // Only the second of the three updates was a week on sale. The count since the release moves
    // on in all three, even before the date and after the end.
    EXPECT_EQ(planned.wochenImVerkauf, 1);
    EXPECT_EQ(planned.wochenSeitVeroeffentlichung, 3);
}

TEST_F(Sales, ThePriceFollowsAge) {
    // The price holds at 49 up to nine weeks and falls from the tenth. Strong sales delay a step:
    // after 40 weeks it is 18, but with 10001 copies in the week before it is still 19.
    const struct {
        int weeks, lastWeek, price;
    } cases[] = {{0, 0, 49}, {9, 0, 49}, {10, 0, 45}, {39, 0, 19}, {40, 0, 18}, {40, 10001, 19}, {90, 0, 16}};
    int id = 0;
    for (const auto& c : cases) {
        gameScript& aging = onSale(++id);
        aging.autoPreis = true;
        aging.wochenImVerkauf = c.weeks;
        // Has to be set before the update, which looks at last week's sales for the price and then
        // replaces them.
        aging.verkauftDieseWoche = c.lastWeek;
        week(aging);
        EXPECT_EQ(aging.preis, c.price) << c.weeks << " weeks";
    }
}

TEST_F(Sales, AProfitableGameTiresItsBuyers) {
    gameScript& rich = onSale();
    // Twice the development cost from onSale, so the game is well in profit.
    rich.income = 2000000;
    week(rich);
    // 4 % in the hardest company, and 0.3 % for each of 70, 80, 90, 95 and 97 that it missed.
    EXPECT_NEAR(rich.wochenImGewinnProzentAbzug, 0.945f, 0.0001);
    for (int i = 0; i < 100; ++i)
        week(rich);
    // Losing 0.055 a week, the factor would fall below zero within 19 weeks, but it stops at 0.1.
    EXPECT_NEAR(rich.wochenImGewinnProzentAbzug, 0.1f, 0.0001);
}

TEST_F(Sales, StudiosEarnWithTheirGames) {
    npcScript& studio = add<npcScript>(3);
    gameScript& rival = onSale();
    rival.playerGame = false;
    rival.npcID = 3;
    const int copies = week(rival);
    EXPECT_EQ(studio.firmenwert, 5000000 + copies * 80);
    EXPECT_EQ(rival.income, copies * 2);
    EXPECT_EQ(company.money, 0);

    studio.aktien = 100;
    const int more = week(rival);
    // With aktien at 100 the company gets 1 per copy, and the studio's list ends with the same
    // sum.
    EXPECT_EQ(company.jb[UmsatzTochterfirmen], more);
    EXPECT_EQ(studio.umsatzbeteiligung.back(), more);
}

TEST_F(Sales, SharedWithTheStudioThatMadeTheGame) {
    gameScript& published = onSale();
    published.npcID = 3;
    published.publisherID = -1;
    published.publisherAnteil = 40;
    // Far less than the demand, so the stock sells out and the sums are exact: 19000 in all, 7600
    // for the company and 11400 for the studio.
    published.lagerbestand = 1000;
    week(published);
    EXPECT_EQ(company.money, 1000 * 19 * 40 / 100);
    EXPECT_EQ(published.publishingAbgaben, 1000 * 19 * 60 / 100);
    EXPECT_EQ(published.income, 1000 * 19) << "what the books show is what was sold";
}

TEST_F(Sales, SubscribersPayOnceAMonth) {
    gameScript& online = onSale();
    online.typ = GameType::abo;
    online.abopreis = 10;
    online.verkauftInsgesamt = 100000;
    online.abos = 1000;
    week(online);
    EXPECT_EQ(company.jb[UmsatzAbos], 0);
    EXPECT_EQ(online.abos, 670) << "a third finds no server";

    company.woche = 5;
    online.abos = 50000;
    week(online);
    EXPECT_GT(online.abos, 0);
    // The fee is counted on the subscribers left after the week's changes, not on the 50000 before
    // them.
    EXPECT_EQ(online.income_abos, online.abos * 10);
    EXPECT_EQ(company.jb[UmsatzAbos], online.abos * 10);
}

TEST_F(Sales, FreeGamesLiveOnWhatTheySellInside) {
    f2p.f2p_umsatz = {1, 2, 4};
    f2p.f2p_unbeliebtheit = {1, 1, 1};
    gameScript& free = onSale();
    free.typ = GameType::f2p;
    free.publisherID = -1;
    free.aktivePlayer = 100000;
    week(free);
    EXPECT_GT(free.aktivePlayer, 0);
    EXPECT_EQ(free.income_inApp, 0) << "nothing is for sale";

    // The features switched on are worth 2 and 4. One purchase therefore brings 6 at the most and
    // half of that at the least.
    free.f2pFeatures = {false, true, true};
    week(free);
    EXPECT_GE(free.inappkaeufe, free.aktivePlayer / 10);
    EXPECT_GE(free.income_inApp, free.inappkaeufe * 3);
    EXPECT_LE(free.income_inApp, free.inappkaeufe * 6);
    EXPECT_EQ(company.money, free.income_inApp);
}

// Whatever comes on the market in forty years: what the games' books say is what the company got.
TEST_F(Sales, FortyYears) {
    f2p.f2p_umsatz = {1, 2, 4};
    f2p.f2p_unbeliebtheit = {2, 4, 6};
    company.autoRemove = true;
    company.schwierigkeit = Difficulty::LEICHT;
    std::vector<gameScript*> games;
    for (int week = 0; week < 40 * 48; ++week) {
        company.jahr = 1 + week / 48;
        // Four weeks make a month and 48 a year. Week 53 gives 53 / 4 = 13 and 13 % 12 = 1, so
        // month 2 of year 2.
        company.monat = 1 + week / 4 % 12;
        // The value 5 comes up once in four weeks and is the one that bills subscriptions; the
        // others are 2, 3 and 4.
        company.woche = week % 4 == 0 ? 5 : 1 + week % 4;
        if (week % 10 == 0) {
            gameScript& next = *games.emplace_back(&onSale(week + 1));
            next.wertungGesamt = float(Rnd(1, 100));
            next.typ = Rnd(0, 3);
            next.publisherID = Rnd(0, 2) ? 1 : -1;
            next.abopreis = Rnd(0, 20);
            next.f2pFeatures = {Rnd(0, 2) == 1, Rnd(0, 2) == 1, Rnd(0, 2) == 1};
            next.marketing = RndF(0, 60000);
            next.autoPreis = Rnd(0, 2);
            // Ids are week + 1, so this names the game from ten weeks before: week 20 makes game
            // 21, the successor of 11. In week 0 the -9 matches no game.
            next.nachfolgerID = week - 9;
        }
        for (gameScript* game : games) {
            game->lagerbestand += 2000;
            game->UpdateVerkauf();
            // Clears a menu that the sale may have opened, so that it can't influence the step or
            // the next game.
            company.menuState = MenuState::none;
            game->step(0.02f);
            // One minimum over all counters catches a negative one, whether from selling too much
            // or from an overflow.
            ASSERT_GE(std::min({game->verkauftDieseWoche, game->warteliste, game->lagerbestand, game->abos,
                                game->aktivePlayer, game->inappkaeufe, company.fans}),
                      0);
            ASSERT_LE(game->abos, game->verkauftInsgesamt);
        }
    }
    int64_t earned = 0;
    // In-app income counts only without a publisher, since only then does it reach the company.
    for (const gameScript* game : games)
        earned += game->income + game->income_abos + (game->publisherID == -1 ? game->income_inApp : 0);
    EXPECT_EQ(company.money, earned);
    EXPECT_GT(earned, 0);
}

} // namespace
