#include "pets/PetSkillTargetData.h"

namespace QelPet {

DESCRIBE(PetSkillTargetData) {}

}  // namespace QelPet
