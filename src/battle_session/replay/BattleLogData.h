#pragma once

struct BattleLogData {
  DESCRIBED(BattleLogData)
};

struct FastBattleLogData {
  DESCRIBED(FastBattleLogData)
};
