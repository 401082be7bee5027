#include "shop/rewards/DailyGiftTest.h"

DESCRIBE(DailyGiftTest, Component) {}
