// A level of the alliance's raid: one boss, with followers who come up one after the other. The
// rows come with the season's reply, not from a table.
#pragma once

#include "config/pets/PetDungeonConf.h"

namespace QelPet {
enum class PetItem_EmbattleMode : int;
}

namespace Conf {

struct PetRaidConf : PetDungeonConf {
  int level = 0;
  std::string challenge_icon, sprite_boss;
  std::string raid_boss;  // as the enemy pets of dungeons
  std::string raid_pets;  // object ids of the followers
  int raid_boss_level = 0, raid_boss_atk = 0, raid_boss_hp = 0;
  int raid_pet_level = 0, raid_pet_atk = 0, raid_pet_hp = 0;
  int raid_next_pet_time = 0;  // seconds until a free place is taken
  Rows<Inv::Item> raid_obtain_items;

  Rows<QelPet::PetData> BattlePets() override;
  // A follower for a place in the line-up; any of them without an id.
  std::shared_ptr<QelPet::PetData> NewNextRaidPet(QelPet::PetItem_EmbattleMode eMd,
                                                  const std::string& pId = "");

 private:
  std::vector<std::string> rPetIds;
  DESCRIBED(PetRaidConf)
};

}  // namespace Conf
