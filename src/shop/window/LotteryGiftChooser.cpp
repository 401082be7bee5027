#include "shop/window/LotteryGiftChooser.h"

DESCRIBE(LotteryGiftChooser, Component) {}

Ref<LotteryGiftChooser> LotteryGiftChooser::Instance() { NOT_BUILT(); }

void LotteryGiftChooser::Open() { NOT_BUILT(); }
