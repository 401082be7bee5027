#pragma once

#include "engine/object/Component.h"
#include "pet_modes/UIPetCard.h"

namespace QelPet {

class UISelectPetSkill : public Component, public IPetCardLister {
 public:
  DESCRIBED(UISelectPetSkill)
};

struct UiMainSkillConf {
  DESCRIBED(UiMainSkillConf)
};

}  // namespace QelPet
