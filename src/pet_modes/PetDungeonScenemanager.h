/*
 * Declares the dungeon's scene manager with its nested records, and an interface that the class
 * knows only by an alias.
 */
#pragma once

#include "battle_session/scenes/HighLimitSceneManger.h"

namespace QelPet {

// Declared ahead because the class names it before its full definition below.
struct PetDungeonScenemanager_IArmyDispatch;

// With int fixed as its base, the enum can hold each int value, named or not.
enum class DungeonPhase : int {};

class PetDungeonScenemanager : public HighLimitSceneManger {
 public:
  // A view of the gameplay constants.
  struct BattlePetConf {
    int MaxSelectedPets = 0, MaxBattlePets = 0;
    DESCRIBED(BattlePetConf)
  };
  struct BossCameraSettings {
    DESCRIBED(BossCameraSettings)
  };
  struct EmbattleConf {
    DESCRIBED(EmbattleConf)
  };
  struct EmbattleTimeRef {
    DESCRIBED(EmbattleTimeRef)
  };
  using IArmyDispatch = PetDungeonScenemanager_IArmyDispatch;
  struct PosRef {
    DESCRIBED(PosRef)
  };
  DESCRIBED(PetDungeonScenemanager)
};

struct PetDungeonScenemanager_IArmyDispatch {
  // Virtual, so that deleting an implementer through this interface runs the implementer's
  // destructor.
  virtual ~PetDungeonScenemanager_IArmyDispatch() = default;
  DESCRIBED(PetDungeonScenemanager_IArmyDispatch)
};

}  // namespace QelPet
