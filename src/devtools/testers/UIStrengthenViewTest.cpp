#include "devtools/testers/UIStrengthenViewTest.h"

DESCRIBE(UIStrengthenViewTest, Component) {}

void UIStrengthenViewTest::onWake() { NOT_BUILT(); }

void UIStrengthenViewTest::onEnterBagClick() { NOT_BUILT(); }
