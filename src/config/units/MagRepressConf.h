// The magics that a pet learns with its stars.
#pragma once

#include "config/core/Rows.h"

namespace Conf {

// The pets ask for the effects by name: what is above 0 has an effect.
struct MagRepressUpgradeConf {
  int level = 0;
  int hero_ratio = 0;
  int mag_atk_rate = 0;
  float mag_skill_duration = 0;
  int mag_reduce_rate = 0;
  float mag_reduce_cd = 0;
  int mag_buff_atk_rate = 0;
  float mag_buff_duration = 0;
  int mag_buff_times = 0;
  float mag_kill_reward_cd = 0;
  float mag_reduce_interval = 0;
  int mag_hero_atk = 0;
  std::string desc;
  DESCRIBED(MagRepressUpgradeConf)
};

struct MagRepressConf {
  std::string name;  // a text key
  std::string pet_id;
  std::string magic_id;
  std::string sprite;
  int max_level = 0;
  int required_star = 0;
  Rows<MagRepressUpgradeConf> upgrade_cfgs;

  std::shared_ptr<MagRepressUpgradeConf> GetUpConf(int lv) const;
  DESCRIBED(MagRepressConf)
};

}  // namespace Conf
