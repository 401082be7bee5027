#include "config/items/SkinArmyConf.h"

namespace Conf {

DESCRIBE(SkinArmyConf) {
  FIELDS(name, challenge_id, obtain_desc, d_hero_hp, d_hero_atk, d_hero_armor, d_skin_multiple,
         d_army_1, d_army_2, d_army_3, d_army_4, d_army_5, d_heroes);
}

Rows<ArmyData> SkinArmyConf::ParseArmyList() const { NOT_BUILT(); }

const std::vector<QELObjectID>& SkinArmyConf::SkinHeroes() const { NOT_BUILT(); }

}  // namespace Conf
