#include "statistics/statistikScript.hpp"

using S = statistikScript;

static const auto known = component<S>()
                              .data<&S::GUI_Save_Game_Really_Objects, &S::wl_saveSlot, &S::wl_saveName>()
                              .calls<&S::GUI_Save_Game, &S::GUI_Load_Game, &S::GUI_Save_Game_Really,
                                     &S::GUI_Save_Loeschen, &S::GUI_Wirklich_Alle_Saves_Loeschen,
                                     &S::GUI_Wirklich_Spiel_beenden, &S::GUI_Wirklich_Back_To_Windows>();
