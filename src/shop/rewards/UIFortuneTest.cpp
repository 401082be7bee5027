#include "shop/rewards/UIFortuneTest.h"

DESCRIBE(UIFortuneTest, Component) {}
