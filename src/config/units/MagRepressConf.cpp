/*
 * Names the columns of the pet magics and their level rows for reflection, and looks up a level's
 * row.
 */
#include "config/units/MagRepressConf.h"

namespace Conf {

DESCRIBE(MagRepressUpgradeConf) {
  FIELDS(level, hero_ratio, mag_atk_rate, mag_skill_duration, mag_reduce_rate, mag_reduce_cd,
         mag_buff_atk_rate, mag_buff_duration, mag_buff_times, mag_kill_reward_cd,
         mag_reduce_interval, mag_hero_atk, desc);
}

DESCRIBE(MagRepressConf) {
  FIELDS(name, pet_id, magic_id, sprite, max_level, required_star, upgrade_cfgs);
}

// Matches lv against the level field of the rows, not their position in upgrade_cfgs.
std::shared_ptr<MagRepressUpgradeConf> MagRepressConf::GetUpConf(int lv) const {
  return LevelRow(upgrade_cfgs, &MagRepressUpgradeConf::level, lv);
}

}  // namespace Conf
