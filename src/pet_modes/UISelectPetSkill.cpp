#include "pet_modes/UISelectPetSkill.h"

namespace QelPet {

DESCRIBE(UISelectPetSkill, Component, IPetCardLister) {}

DESCRIBE(UiMainSkillConf) {}

}  // namespace QelPet
