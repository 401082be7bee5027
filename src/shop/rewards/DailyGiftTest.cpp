/*
 * Registers a component whose parts are a day and an interval.
 */
#include "shop/rewards/DailyGiftTest.h"

DESCRIBE(DailyGiftTest, Component) { PARTS(day, interval); }

void DailyGiftTest::onStart() { NOT_BUILT(); }
