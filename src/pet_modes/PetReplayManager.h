/*
 * Declares the type that PetReplayManager.cpp describes without any fields.
 */
#pragma once

namespace QelPet {

struct PetReplayManager {
  DESCRIBED(PetReplayManager)
};

}  // namespace QelPet
