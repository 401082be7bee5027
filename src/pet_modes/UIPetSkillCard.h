/*
 * Declares the skill card, both a UIPetCard and an IBloodSacrifice.
 */
#pragma once

#include "pet_modes/UIPetCard.h"
#include "pets/PetData.h"

namespace QelPet {

class UIPetSkillCard : public UIPetCard, public IBloodSacrifice {
 public:
  DESCRIBED(UIPetSkillCard)
};

}  // namespace QelPet
