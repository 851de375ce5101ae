#pragma once
#include "interface/setTextScript.hpp"

// Shows an entry of the texts while the pointer rests on its widget. Tooltips that are put together at run
// time need no such component: Widget::tooltip() is enough.
class tooltipScript : public setTextScript {
protected:
    void Show(const std::string& text) override;
};
