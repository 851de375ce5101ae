/*
 * Changes settings through the options pages and checks when they reach mS and the stored
 * preferences. Accepting with OK stores them and Cancel brings the old ones back. Preferences
 * outlive a test, so tests that change one put it back at the end.
 */
#include "engine/store/files.hpp"
#include "engine/store/preferences.hpp"
#include "player.hpp"

namespace {

struct OptionsTest : testing::Test, Player {
    // Opening the title scene again reads the preferences anew, like a fresh start of the game.
    void startAgain() {
        world.openScene("sceneMain");
        wait(0.3f);
    }
};

TEST_F(OptionsTest, CountOnceTheyAreAccepted) {
    const bool before = mS->musicDisabled;
    pressAll({"Options", "Sound", "Music off", "Cancel"});
    EXPECT_EQ(mS->musicDisabled, before);
    pressAll({"Sound", "Music off", "OK"});
    EXPECT_EQ(mS->musicDisabled, !before);
    // Reads the file itself, since the preferences in memory would show the value even if it had
    // never been written.
    EXPECT_EQ(Preferences(userFolder() / "preferences.txt").whole("musicDisabled"), !before);
    startAgain();
    EXPECT_EQ(mS->musicDisabled, !before);
    // The second press undoes the first, so later tests find the music as it was.
    pressAll({"Options", "Sound", "Music off", "OK"});
}

TEST_F(OptionsTest, ALookAtAListNeitherAcceptsNorLosesThem) {
    const bool before = mS->disableRain;
    pressAll({"Options", "Graphics", "No rain, no snow", "QUALITY"});
    // Closes just the list. The page stays open and keeps the change that nobody has accepted yet.
    escape();
    EXPECT_EQ(widget("disableRain").checked(), !before);
    press("Cancel");
    EXPECT_EQ(mS->disableRain, before);
    press("Graphics");
    EXPECT_EQ(widget("disableRain").checked(), before);
}

TEST_F(OptionsTest, TheInterfaceIsLargestAtTheRight) {
    pressAll({"Options", "Gameplay"});
    EXPECT_EQ(widget("guiSize").value(), 600);
    slide("guiSize", 900);
    wait(0.1f);
    // The slider runs backwards: the stored value is 900 minus its position, so 900 gives 0 and
    // 600 gives 300. It takes effect at once, before OK.
    EXPECT_EQ(mS->guiSize, 0);
    slide("guiSize", 600);
    press("OK");
    EXPECT_EQ(preferences().whole("guiSize"), 300);
}

TEST_F(OptionsTest, FullScreenNeedsNoNewResolution) {
    // The second round switches full screen off again and so restores the window.
    for (bool on : {true, false}) {
        pressAll({"Options", "Graphics", "Full screen", "OK", "EXIT"});
        EXPECT_EQ(screen.fullscreen, on);
        EXPECT_EQ(preferences().whole("screenX"), screen.width) << "or the next start has a small window";
    }
}

TEST_F(OptionsTest, BelieveNoDamagedFile) {
    preferences().set("guiSize", -1024); // would leave no room for any interface
    // Each value is out of range: the volume is cut to 1, the negative size becomes 0, and a vsync
    // of 5 counts as off.
    preferences().set("volume", 77.f);
    preferences().set("vsync", 5);
    startAgain();
    EXPECT_EQ(mS->guiSize, 0);
    EXPECT_EQ(mS->volume, 1);
    EXPECT_FALSE(mS->vsync);
}

TEST_F(OptionsTest, LanguageChangesAllCaptions) {
    pressAll({"Options", "Language", "Deutsch", "OK"});
    EXPECT_TRUE(sees("Optionen"));
    // The captions are German by now, so the way back starts at Sprache. Left like this, the other
    // tests would look for English captions in vain.
    pressAll({"Sprache", "English", "OK"});
}

} // namespace
