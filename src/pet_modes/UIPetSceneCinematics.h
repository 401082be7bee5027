/*
 * Declares the cinematics screen, both a Component and an ICinematicsMaster.
 */
#pragma once

#include "engine/object/Component.h"
#include "pet_modes/UIPetCinematicsStep.h"

namespace QelPet {

class UIPetSceneCinematics : public Component, public ICinematicsMaster {
 public:
  DESCRIBED(UIPetSceneCinematics)
};

}  // namespace QelPet
