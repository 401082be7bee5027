#pragma once

namespace Conf {

struct EquipmentSkillConf {
  DESCRIBED(EquipmentSkillConf)
};

struct ItemSkillLevelConf {
  DESCRIBED(ItemSkillLevelConf)
};

}  // namespace Conf
