#pragma once

#include "shop/window/UILotteryMachine.h"

namespace QuvUI {

class UIStardustMachine : public UILotteryMachine {
 public:
  DESCRIBED(UIStardustMachine)
};

}  // namespace QuvUI
