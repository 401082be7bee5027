/*
 * Declares the SnsGameManager component with its battle kinds and small nested types.
 */
#pragma once

#include "engine/object/Component.h"

/* An opaque declaration of a scoped enum must repeat the same underlying type as the definition,
   so the two int specifiers have to change together. */
enum class SnsGameManager_BattleType : int;
struct SnsGameManager_SeaWaveConf;

enum class SnsGameManager_BattleType : int {
  NormalBattle = 0,
  AppointBattle = 1,
  LocalBattle = 2,
  WorldWar = 3,
  EmpireWar = 4,
  Challenge = 5,
  NewUnionBattle = 6,
  PetBattle = 7,
  PetPvp = 8,
  Championship = 9
};

class SnsGameManager : public Component {
 public:
  using BattleType = SnsGameManager_BattleType;
  /* Scoped, so its values need the SnsGameManager::PopSk:: prefix and don't convert to int
     implicitly. */
  enum class PopSk : int { News = 0, FastLog = 1, Arch = 2 };
  struct RealBattleStart {
    DESCRIBED(RealBattleStart)
  };
  struct RealBattleTimeEnd {
    DESCRIBED(RealBattleTimeEnd)
  };
  using SeaWaveConf = SnsGameManager_SeaWaveConf;
  struct SearchOpponentComplete {
    DESCRIBED(SearchOpponentComplete)
  };
  DESCRIBED(SnsGameManager)
};

struct SnsGameManager_SeaWaveConf {
  DESCRIBED(SnsGameManager_SeaWaveConf)
};
