#include "shop/window/RequestLotteryItems.h"

DESCRIBE(RequestLotteryItems, ZVSnsEvent) {}

DESCRIBE(RequestLotteryItems_LotteryData) {}

DESCRIBE(RequestStardustItems, ZVSnsEvent) {}

DESCRIBE(RequestStardustItems_GiftData) {}

DESCRIBE(RequestStardustItems_StardustData, RequestLotteryItems_LotteryData) {}

DESCRIBE(UseLotteryItem, ZVSnsEvent) {}

DESCRIBE(UseLotteryItem_LotteryData) {}

DESCRIBE(UseStardustItem, ZVSnsEvent) {}
