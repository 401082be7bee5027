#include "heroes/screens/UIStardustMachine.h"

namespace QuvUI {

DESCRIBE(UIStardustMachine, UILotteryMachine) {}

}  // namespace QuvUI
