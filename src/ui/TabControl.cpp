/*
 * Describes two separate components: TabControl with its two grounds and ToggleController with its
 * type.
 */
#include "ui/TabControl.h"

DESCRIBE(TabControl, Component) { PARTS(backGround, foreGround); }

void TabControl::SetForGround() { NOT_BUILT(); }

void TabControl::SetBackGround() { NOT_BUILT(); }

DESCRIBE(ToggleController, Component) { PARTS(sType); }

void ToggleController::onStart() { NOT_BUILT(); }
