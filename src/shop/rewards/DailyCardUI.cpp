#include "shop/rewards/DailyCardUI.h"

DESCRIBE(DailyAchieveCardUI, Component) {}

DESCRIBE(DailyCardUI, Component) {}

DESCRIBE(SystemGiftBlockUI, Component) {}
