#pragma once

struct BattleResult {
  DESCRIBED(BattleResult)
};
