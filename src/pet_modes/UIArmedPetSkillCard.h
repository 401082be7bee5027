/*
 * Declares the skill card as a Component with its own description.
 */
#pragma once

#include "engine/object/Component.h"

namespace QelPet {

class UIArmedPetSkillCard : public Component {
 public:
  DESCRIBED(UIArmedPetSkillCard)
};

}  // namespace QelPet
