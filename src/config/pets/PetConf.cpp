/*
 * Chooses how a pet looks: the usual mode is the first word of pet_modes, and the model's name
 * comes from the row of its level. ModeName goes through GetUpgradeConf, so a level without a row
 * takes the first row's model.
 */
#include "config/pets/PetConf.h"

namespace Conf {

DESCRIBE_ENUM(PetAttackType) { MEMBERS(None, Physic, Magic); }

DESCRIBE_ENUM(StanceSk) { MEMBERS(None, Front, Rear); }

DESCRIBE(PetUpgradeConf) {
  FIELDS(level, fbx_name, attackValue, armorValue, hitPoints, def, normalHitPoints,
         normalAttackValue, hero_ratio);
}

DESCRIBE(PetConf, AvatarConf) {
  FIELDS(objectID, is_boss, pet_id, favor_hero, skill_id_1, skill_id_2, skill_id_3, alias, info,
         asset_name, pet_modes, keep_distance, move_speed, attack_type, profession_type, stance,
         priority, bossAttackRange, upgrade_cfgs);
}

std::string PetConf::DefaultMode() const {
  const std::vector<std::string>& modes = mModes.get([this] { return wordsOf(pet_modes); });
  return modes.empty() ? "" : modes.front();
}

std::shared_ptr<PetUpgradeConf> PetConf::GetUpgradeConf(int lv) const {
  return RowOrFirst(upgrade_cfgs, &PetUpgradeConf::level, lv);
}

std::string PetConf::ModeName(int lv) const {
  const std::shared_ptr<PetUpgradeConf> row = GetUpgradeConf(lv);
  // Even the fallback has nothing to give when upgrade_cfgs is empty, hence the test.
  return row ? row->fbx_name : "";
}

}  // namespace Conf
