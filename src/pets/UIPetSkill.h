/*
 * Declares a skill component and three skills that derive from it.
 */
#pragma once

#include "engine/object/Component.h"

namespace QelPet {

class UIPetSkill : public Component {
 public:
  DESCRIBED(UIPetSkill)
};

// Usable wherever a UIPetSkill is expected; UIPetSkill must stay above it as a complete base.
class UICleavedSky : public UIPetSkill {
 public:
  DESCRIBED(UICleavedSky)
};

class UIForgetFog : public UIPetSkill {
 public:
  DESCRIBED(UIForgetFog)
};

class UITwinSnakeCure : public UIPetSkill {
 public:
  DESCRIBED(UITwinSnakeCure)
};

}  // namespace QelPet
