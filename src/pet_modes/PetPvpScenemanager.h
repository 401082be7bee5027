/*
 * Declares the scene manager and three nested records, which are types apart from their namesakes
 * in PetDungeonScenemanager.
 */
#pragma once

#include "battle_session/scenes/HighLimitSceneManger.h"

namespace QelPet {

class PetPvpScenemanager : public HighLimitSceneManger {
 public:
  struct BossCameraSettings {
    DESCRIBED(BossCameraSettings)
  };
  struct EmbattleConf {
    DESCRIBED(EmbattleConf)
  };
  struct PosRef {
    DESCRIBED(PosRef)
  };
  DESCRIBED(PetPvpScenemanager)
};

}  // namespace QelPet
