/*
 * Turns the text columns of a skin challenge into troops and hero ids.
 */
#include "config/items/SkinArmyConf.h"

#include "battle/units/ArmyData.h"
#include "config/buildings/BuildingConf.h"

namespace Conf {

DESCRIBE(SkinArmyConf) {
  FIELDS(name, challenge_id, obtain_desc, d_hero_hp, d_hero_atk, d_hero_armor, d_skin_multiple,
         d_army_1, d_army_2, d_army_3, d_army_4, d_army_5, d_heroes);
}

Rows<ArmyData> SkinArmyConf::ParseArmyList() const {
  Rows<ArmyData> armies;
  for (const std::string& entry : {d_army_1, d_army_2, d_army_3, d_army_4, d_army_5}) {
    // The numbers 101, 5 and 200 give avatar 101, level 5 and count 200; a shorter entry leaves
    // the rest at ArmyData's defaults.
    const std::vector<int> numbers = text::splitInts(entry);
    // An empty column adds no army, so a place in the list does not tell the column.
    if (numbers.empty()) continue;
    const auto army = std::make_shared<ArmyData>();
    army->avatar_id = numbers[0];
    if (numbers.size() > 1) army->level = numbers[1];
    if (numbers.size() > 2) army->mNum = numbers[2];
    armies.push_back(army);
  }
  return armies;
}

const std::vector<QELObjectID>& SkinArmyConf::SkinHeroes() const {
  return mSkinHeroes.get([this] { return BuildingConf::SplitIds(d_heroes); });
}

}  // namespace Conf
