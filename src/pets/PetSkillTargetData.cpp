#include "pets/PetSkillTargetData.h"

namespace QelPet {

DESCRIBE(PetSkillTargetData) { FIELDS(uid, skRnd); }

Ref<QELObject> PetSkillTargetData::Tgt() { NOT_BUILT(); }

}  // namespace QelPet
