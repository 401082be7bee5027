#include "shop/window/UILotteryRef.h"

DESCRIBE(UILotteryRef, Component) {}
