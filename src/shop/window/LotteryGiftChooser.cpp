#include "shop/window/LotteryGiftChooser.h"

DESCRIBE(LotteryGiftChooser, Component) {}
