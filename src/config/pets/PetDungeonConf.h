// A dungeon for pets. Its row names the other side in short texts, of which the battle's records
// are made anew for each battle.
#pragma once

#include "config/core/Rows.h"

struct ArmyData;
struct HeroData;
namespace Inv {
struct Item;
}
namespace QelPet {
struct PetData;
}

namespace Conf {

struct ChallengeMapData;

enum class ChallengeMode : int { None = 0, Normal = 1, Master = 2, Tutorial = 3 };

struct PetDungeonConf {
  std::string name;
  std::string pre_challenge_id;  // must be cleared before
  int enable_challenge = 0;      // above 0 it can be swept
  std::string required_pets;     // pet ids
  int max_pet_num = 0;
  std::string stage_id;  // empty for none
  std::string challenge_id;
  ChallengeMode challenge_mode = ChallengeMode::None;
  std::string embattle_challenge_id;  // for the line-up before the boss
  std::string map_id;
  std::string map_bg_id;  // the scenery behind the boss
  std::string sc_name;
  // Cinematics.
  std::string sc_battle_start, sc_boss_start, sc_boss_skill_start, sc_boss_seckill_start;
  std::string sc_battle_victory, sc_battle_lose;
  int normal_battle_time = 0, boss_battle_time = 0;  // in seconds
  float boss_atk_scale = 0, boss_hp_scale = 0;
  std::string obtain_items;  // item codes
  // Pets: object id, level, and the level that is shown.
  std::string d_pet_1, d_pet_2, d_pet_3, d_pet_4, d_pet_5, d_pet_6;
  // Troops: object id, level and count. Heroes: object id and level.
  std::string d_army_1, d_army_2, d_army_3, d_army_4, d_army_5;
  std::string d_hero_1, d_hero_2;
  std::string d_seckill;  // the pet that uses its second skill

  virtual ~PetDungeonConf() = default;

  // The map that the line-up screen has fetched for the battle.
  const std::shared_ptr<ChallengeMapData>& Data() const { return mMapData; }
  void Data(const std::shared_ptr<ChallengeMapData>& data) { mMapData = data; }

  const Rows<Inv::Item>& ObtainItems() const;
  const std::vector<std::string>& RequiredPets() const;
  bool IsRequiredPet(const std::string& pet_id) const;
  int RequiredPet() const;  // object id of the first one; -1 for none
  int FirstPetId() const;   // object id of the first enemy
  virtual Rows<QelPet::PetData> BattlePets();
  Rows<ArmyData> BattleArmies() const;
  Rows<HeroData> BattleHeroes() const;

 protected:
  // Reads one enemy pet and adds it to the list, if there is one.
  std::shared_ptr<QelPet::PetData> AddPetData(Rows<QelPet::PetData>* list,
                                              const std::string& entry) const;

 private:
  std::shared_ptr<ChallengeMapData> mMapData;
  Parsed<Rows<Inv::Item>> mObtainItems;
  Parsed<std::vector<std::string>> mRequiredPets;
  DESCRIBED(PetDungeonConf)
};

}  // namespace Conf
