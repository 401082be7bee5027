// With whom a skin challenge is fought. The dungeon table brings these rows.
#pragma once

#include "config/core/Rows.h"

enum QELObjectID : int;
struct ArmyData;

namespace Conf {

struct SkinArmyConf {
  std::string name;
  std::string challenge_id;
  std::string obtain_desc;                              // how the skin is won
  int d_hero_hp = 0, d_hero_atk = 0, d_hero_armor = 0;  // the most a hero can have
  int d_skin_multiple = 1;                              // factor of what skins add
  // Troops: object id, level and count.
  std::string d_army_1, d_army_2, d_army_3, d_army_4, d_army_5;
  std::string d_heroes;  // object ids of those who may come

  const Rows<ArmyData>& BattleArmies() const {
    return mBattleArmies.get([this] { return ParseArmyList(); });
  }
  Rows<ArmyData> ParseArmyList() const;
  const std::vector<QELObjectID>& SkinHeroes() const;

 private:
  Parsed<Rows<ArmyData>> mBattleArmies;
  Parsed<std::vector<QELObjectID>> mSkinHeroes;
  DESCRIBED(SkinArmyConf)
};

}  // namespace Conf
