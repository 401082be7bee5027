/*
 * Declares the replay's scene manager, derived from HighLimitSceneManger.
 */
#pragma once

#include "battle_session/scenes/HighLimitSceneManger.h"

namespace QelPet {

class PetReplayScenemanager : public HighLimitSceneManger {
 public:
  DESCRIBED(PetReplayScenemanager)
};

}  // namespace QelPet
