#include "pet_modes/UIPetSkillCard.h"

namespace QelPet {

DESCRIBE(UIPetSkillCard, UIPetCard, IBloodSacrifice) {}

}  // namespace QelPet
