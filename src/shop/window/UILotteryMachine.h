#pragma once

#include "engine/object/Component.h"

class UILotteryMachine : public Component {
 public:
  enum class CoinType : int { bronze = 0, sliver = 1, gold = 2 };
  enum class LottterySk : int {};
  DESCRIBED(UILotteryMachine)
};
