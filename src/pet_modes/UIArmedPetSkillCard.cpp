#include "pet_modes/UIArmedPetSkillCard.h"

namespace QelPet {

DESCRIBE(UIArmedPetSkillCard, Component) {}

}  // namespace QelPet
