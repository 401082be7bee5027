#include "shop/rewards/DailyGiftsUI.h"

DESCRIBE(DailyGiftsUI, QuvUIBase) {}
