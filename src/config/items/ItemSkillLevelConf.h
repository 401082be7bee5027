// The levels of an artifact.
#pragma once

#include "config/core/Rows.h"

namespace Conf {

struct EquipmentSkillConf {
  int level = 0;
  int skill_affected = 0;  // above 0 it lifts the hero's skill to skill_level
  int skill_level = 0;
  int add_exp = 0;  // for the artifact that consumes this one
  int upgrade_exp = 0;
  int total_exp = 0;
  DESCRIBED(EquipmentSkillConf)
};

struct ItemSkillLevelConf {
  std::string item_code;
  Rows<EquipmentSkillConf> upgradeDatas;

  void Sort();  // by level
  DESCRIBED(ItemSkillLevelConf)
};

}  // namespace Conf
