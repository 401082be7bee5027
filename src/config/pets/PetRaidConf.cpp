#include "config/pets/PetRaidConf.h"

namespace Conf {

DESCRIBE(PetRaidConf, PetDungeonConf) {
  FIELDS(level, challenge_icon, sprite_boss, raid_boss, raid_pets, raid_boss_level, raid_boss_atk,
         raid_boss_hp, raid_pet_level, raid_pet_atk, raid_pet_hp, raid_next_pet_time,
         raid_obtain_items);
}

Rows<QelPet::PetData> PetRaidConf::BattlePets() { NOT_BUILT(); }

std::shared_ptr<QelPet::PetData> PetRaidConf::NewNextRaidPet(QelPet::PetItem_EmbattleMode /*eMd*/,
                                                             const std::string& /*pId*/) {
  NOT_BUILT();
}

}  // namespace Conf
