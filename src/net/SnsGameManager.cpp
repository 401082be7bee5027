#include "net/SnsGameManager.h"

DESCRIBE_ENUM(SnsGameManager_BattleType) {
  MEMBERS(NormalBattle, AppointBattle, LocalBattle, WorldWar, EmpireWar, Challenge, NewUnionBattle,
          PetBattle, PetPvp, Championship);
}

DESCRIBE(SnsGameManager, Component) {}

DESCRIBE_ENUM(SnsGameManager::PopSk) { MEMBERS(News, FastLog, Arch); }

DESCRIBE(SnsGameManager::RealBattleStart) {}

DESCRIBE(SnsGameManager::RealBattleTimeEnd) {}

DESCRIBE(SnsGameManager::SearchOpponentComplete) {}

DESCRIBE(SnsGameManager_SeaWaveConf) {}
