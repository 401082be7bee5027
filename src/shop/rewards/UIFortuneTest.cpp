/*
 * Registers the two parts of the strip's test component.
 */
#include "shop/rewards/UIFortuneTest.h"

DESCRIBE(UIFortuneTest, Component) { PARTS(fortune, item_code); }

void UIFortuneTest::onStart() { NOT_BUILT(); }
