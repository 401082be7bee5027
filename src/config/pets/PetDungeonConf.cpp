#include "config/pets/PetDungeonConf.h"

#include "core/ServerNameAttribute.h"

namespace Conf {

DESCRIBE_ENUM(ChallengeMode) { MEMBERS(None, Normal, Master, Tutorial); }

DESCRIBE(PetDungeonConf) {
  FIELDS(name, pre_challenge_id, enable_challenge, required_pets, max_pet_num, stage_id,
         challenge_id, challenge_mode, embattle_challenge_id, map_id, map_bg_id, sc_name,
         sc_battle_start, sc_boss_start, sc_boss_skill_start, sc_boss_seckill_start,
         sc_battle_victory, sc_battle_lose, normal_battle_time, boss_battle_time, boss_atk_scale,
         boss_hp_scale, obtain_items, d_pet_1, d_pet_2, d_pet_3, d_pet_4, d_pet_5, d_pet_6,
         d_army_1, d_army_2, d_army_3, d_army_4, d_army_5, d_hero_1, d_hero_2, d_seckill);
  MARK(pre_challenge_id, VqJson::IgnoreNullAttribute{"na"});
}

const Rows<Inv::Item>& PetDungeonConf::ObtainItems() const { NOT_BUILT(); }

const std::vector<std::string>& PetDungeonConf::RequiredPets() const { NOT_BUILT(); }

bool PetDungeonConf::IsRequiredPet(const std::string& /*pet_id*/) const { NOT_BUILT(); }

int PetDungeonConf::RequiredPet() const { NOT_BUILT(); }

int PetDungeonConf::FirstPetId() const { NOT_BUILT(); }

Rows<QelPet::PetData> PetDungeonConf::BattlePets() { NOT_BUILT(); }

Rows<ArmyData> PetDungeonConf::BattleArmies() const { NOT_BUILT(); }

Rows<HeroData> PetDungeonConf::BattleHeroes() const { NOT_BUILT(); }

std::shared_ptr<QelPet::PetData> PetDungeonConf::AddPetData(Rows<QelPet::PetData>* /*list*/,
                                                            const std::string& /*entry*/) const {
  NOT_BUILT();
}

}  // namespace Conf
