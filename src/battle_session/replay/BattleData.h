#pragma once

#include "game/IFindItemData.h"

struct BattleData {
  struct BattleSmithAdapter : IFindSmithData {
    DESCRIBED(BattleSmithAdapter)
  };
  struct RobData {
    DESCRIBED(RobData)
  };
  DESCRIBED(BattleData)
};

struct BattlePlayerInfo {
  DESCRIBED(BattlePlayerInfo)
};
