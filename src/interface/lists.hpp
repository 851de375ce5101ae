#pragma once

class Widget;

// Empties a list that a dialog is about to fill anew.
void RemoveAllChilds(Widget& list);
