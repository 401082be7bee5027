// How a battle ended.
#pragma once

struct BattleResult {
  int star = 0;         // 0 to 3
  int damageRatio = 0;  // percent
  DESCRIBED(BattleResult)
};
