#include "shop/window/UILotteryMachine.h"

DESCRIBE(UILotteryMachine, Component) {}

DESCRIBE_ENUM(UILotteryMachine::CoinType) { MEMBERS(bronze, sliver, gold); }

DESCRIBE_ENUM(UILotteryMachine::LottterySk) { MEMBERS(); }
