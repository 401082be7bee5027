/*
 * Builds the enemies of a raid: the boss in the main place and up to two followers drawn from
 * raid_pets. NewNextRaidPet makes a follower both for the opening line-up and for later calls. It
 * draws from rPetIds, which BattlePets fills, so BattlePets has to run first.
 */
#include "config/pets/PetRaidConf.h"

#include "engine/lang/Random.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetManager.h"
#include "pets/fighting/PetData.h"
#include "pets/requests/ServerPetRaidModel.h"

namespace Conf {

DESCRIBE(PetRaidConf, PetDungeonConf) {
  FIELDS(level, challenge_icon, sprite_boss, raid_boss, raid_pets, raid_boss_level, raid_boss_atk,
         raid_boss_hp, raid_pet_level, raid_pet_atk, raid_pet_hp, raid_next_pet_time,
         raid_obtain_items);
}

Rows<QelPet::PetData> PetRaidConf::BattlePets() {
  using QelPet::PetItem_EmbattleMode;
  Rows<QelPet::PetData> pets;
  // The boss is added through the list given to AddPetData; followers are made with a null list
  // and pushed below.
  if (const std::shared_ptr<QelPet::PetData> boss = AddPetData(&pets, raid_boss)) {
    boss->raidLevel = raid_boss_level;
    boss->raidAtk = raid_boss_atk;
    const auto& raid = QelPet::PetManager::Instance()->PetRaidData();
    // The boss enters with the hit points the alliance has left, if that state is there.
    if (raid && raid->union_) {
      boss->raidRemainHp = raid->union_->remain_hp;
      boss->raidTotal = raid->union_->total_hp;
    }
    boss->item->EmMode(PetItem_EmbattleMode::Main);
    boss->SetRaidBoss();
    // Comes last, once the raid values above are set.
    boss->CopyRaidProperties();
  }
  // Must precede the loop, since NewNextRaidPet returns null while there are no ids.
  rPetIds = wordsOf(raid_pets);
  for (PetItem_EmbattleMode place : {PetItem_EmbattleMode::Sub1, PetItem_EmbattleMode::Sub2}) {
    if (const std::shared_ptr<QelPet::PetData> pet = NewNextRaidPet(place)) pets.push_back(pet);
  }
  return pets;
}

std::shared_ptr<QelPet::PetData> PetRaidConf::NewNextRaidPet(QelPet::PetItem_EmbattleMode eMd,
                                                             const std::string& pId) {
  if (eMd == QelPet::PetItem_EmbattleMode::None || rPetIds.empty()) return nullptr;
  // Drawn without removal, so the same follower can come up twice. A given pId takes precedence
  // over the draw.
  const std::string& drawn = rPetIds[Random::below(0, static_cast<int>(rPetIds.size()))];
  const std::shared_ptr<QelPet::PetData> pet = AddPetData(nullptr, pId.empty() ? drawn : pId);
  if (!pet) return nullptr;
  pet->raidLevel = raid_pet_level;
  pet->raidAtk = raid_pet_atk;
  // Followers start unhurt: what remains equals the total.
  pet->raidRemainHp = pet->raidTotal = raid_pet_hp;
  pet->eMode = eMd;
  pet->item->EmMode(eMd);
  pet->CopyRaidProperties();
  return pet;
}

}  // namespace Conf
