#pragma once

// Who plays a subscription or free-to-play game.
struct GameOnline {
    int abopreis = 0; // a month
    int abos = 0;
    int aktivePlayer = 0;
    int inappkaeufe = 0; // purchases in the last week
    float abos_Show = 0, aktivePlayer_Show = 0, inappkaeufe_Show = 0;
};
