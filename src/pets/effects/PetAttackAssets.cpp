/*
 * Loads the asset with the arrow settings from a bundle, keeps it for later calls, and finds its
 * rows by pet or by skill.
 */
#include "pets/effects/PetAttackAssets.h"

#include "config/core/Rows.h"
#include "engine/store/Bundle.h"
#include "scripting/AssetbundleManager.h"

namespace QelPet {

DESCRIBE(ArrowConf) { FIELDS(arrow_type, speedX, speedY); }

DESCRIBE(AttackArrowConf, ArrowConf) { FIELDS(pet_id); }

DESCRIBE(SkillArrowConf, ArrowConf) { FIELDS(skill_id); }

DESCRIBE(PetAttackAssets, DataAsset) { FIELDS(attackArrows, skillArrows); }

Ref<PetAttackAssets> PetAttackAssets::Instance() {
  static Static<Ref<PetAttackAssets>> kept;
  // Only a successful load is kept. After a failed one the result is null, which callers must
  // expect, and the next call tries the bundle again.
  if (*kept) return *kept;
  const Ref<Bundle> bundle =
      ZVTools::AssetbundleManager::Instance()->LoadAssetBundleImmediate("pets/atlaspets");
  if (bundle) *kept = bundle->load<PetAttackAssets>(cResName);
  return *kept;
}

std::shared_ptr<AttackArrowConf> PetAttackAssets::GetAttackConf(const std::string& petId) const {
  return Conf::FirstRow(attackArrows, &AttackArrowConf::pet_id, petId);
}

std::shared_ptr<SkillArrowConf> PetAttackAssets::GetSkillConf(const std::string& skillId) const {
  return Conf::FirstRow(skillArrows, &SkillArrowConf::skill_id, skillId);
}

DESCRIBE_ENUM(PetAttackAssets::ArrowSk) { MEMBERS(Straight, Parabola); }

}  // namespace QelPet
