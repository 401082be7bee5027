#include "pets/PetAttackAssets.h"

namespace QelPet {

DESCRIBE(ArrowConf) {}

DESCRIBE(AttackArrowConf, ArrowConf) {}

DESCRIBE(PetAttackAssets, DataAsset) {}

DESCRIBE_ENUM(PetAttackAssets::ArrowSk) { MEMBERS(); }

DESCRIBE(SkillArrowConf, ArrowConf) {}

}  // namespace QelPet
