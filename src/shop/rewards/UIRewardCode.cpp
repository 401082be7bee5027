#include "shop/rewards/UIRewardCode.h"

DESCRIBE(UIRewardCode, Component) {}
