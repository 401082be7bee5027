#include "shop/rewards/DailyGiftChooser.h"

DESCRIBE(DailyGiftChooser, Component) {}
