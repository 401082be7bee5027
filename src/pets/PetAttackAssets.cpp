/*
 * Describes an asset holding two arrow lists, one looked up by pet id and one by skill id. Both
 * entry types build on ArrowConf.
 */
#include "pets/PetAttackAssets.h"

namespace QelPet {

// Type and speeds are common to attack and skill arrows.
DESCRIBE(ArrowConf) { FIELDS(arrow_type, speedX, speedY); }

DESCRIBE(AttackArrowConf, ArrowConf) { FIELDS(pet_id); }

DESCRIBE(SkillArrowConf, ArrowConf) { FIELDS(skill_id); }

DESCRIBE(PetAttackAssets, DataAsset) { FIELDS(attackArrows, skillArrows); }

Ref<PetAttackAssets> PetAttackAssets::Instance() { NOT_BUILT(); }

std::shared_ptr<AttackArrowConf> PetAttackAssets::GetAttackConf(
    const std::string& /*petId*/) const {
  NOT_BUILT();
}

std::shared_ptr<SkillArrowConf> PetAttackAssets::GetSkillConf(
    const std::string& /*skillId*/) const {
  NOT_BUILT();
}

DESCRIBE_ENUM(PetAttackAssets::ArrowSk) { MEMBERS(Straight, Parabola); }

}  // namespace QelPet
