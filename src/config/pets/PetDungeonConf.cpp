/*
 * Turns the short texts of a dungeon's row into what the battle and its screens use: reward items,
 * required pets and the records of enemy pets, troops and heroes. Each enemy cell goes through
 * entryOf, which yields its numbers or nothing, and an empty result drops the cell. The battle
 * records are new objects on every call, whereas items and required pets go through Parsed
 * members. Pets also need a boss row from PetConfManager, so a filled cell may still give no pet.
 */
#include "config/pets/PetDungeonConf.h"

#include "battle/units/ArmyData.h"
#include "config/pets/PetConf.h"
#include "config/pets/PetConfManager.h"
#include "core/json/ServerNameAttribute.h"
#include "game/objects/QELObjectID.h"
#include "heroes/data/HeroData.h"
#include "inventory/items/Item.h"
#include "pets/collection/PetItem.h"
#include "pets/fighting/PetData.h"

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

const Rows<Inv::Item>& PetDungeonConf::ObtainItems() const {
  return mObtainItems.get([this] {
    Rows<Inv::Item> items;
    for (const std::string& code : wordsOf(obtain_items)) {
      const auto item = std::make_shared<Inv::Item>();
      item->item_code = code;
      item->stack = 1;
      items.push_back(item);
    }
    return items;
  });
}

const std::vector<std::string>& PetDungeonConf::RequiredPets() const {
  return mRequiredPets.get([this] { return wordsOf(required_pets); });
}

bool PetDungeonConf::IsRequiredPet(const std::string& pet_id) const {
  // Without a list of required pets, every pet passes.
  return RequiredPets().empty() || std::ranges::count(RequiredPets(), pet_id) > 0;
}

namespace {

// Reads a word as a QELObjectID; 0 stands for a word that cannot be read.
int objectIdOf(const std::string& word) {
  int id = 0;
  return enumOf<QELObjectID>().parse(word, id) ? id : 0;
}

// An entry of the other side: an object id, then up to two numbers. One that does not begin with an
// id gives a log line and nothing.
std::vector<int> entryOf(const std::string& cell, const std::string& dungeon) {
  std::vector<int> numbers;
  for (const std::string& word : wordsOf(cell)) {
    int number = 0;
    if (!text::parse(word, number)) {
      Log::warning("Dungeon {}: \"{}\" in \"{}\" is no number", dungeon, word, cell);
      // Only a bad first word discards the entry. A later one is logged but still takes its place,
      // so the numbers after it are not shifted: in the words 12, x, 5 the 5 stays third.
      if (numbers.empty()) return {};
    }
    numbers.push_back(number);
  }
  return numbers;
}

}  // namespace

int PetDungeonConf::RequiredPet() const {
  if (RequiredPets().empty()) return -1;
  const std::string& pet = RequiredPets().front();
  const auto row = PetConfManager::Instance()->GetConf(pet, false);
  // The word is tried as the pet_id of an ordinary pet first and as an object id after that. An
  // unreadable word thus gives 0, which differs from the -1 for an empty list.
  return row ? row->objectID : objectIdOf(pet);
}

int PetDungeonConf::FirstPetId() const {
  for (const std::string& cell : {d_pet_1, d_pet_2, d_pet_3, d_pet_4, d_pet_5, d_pet_6}) {
    // The first cell with any words decides, even if its id cannot be read and gives 0. PID_Hawk
    // is returned only when all six cells are empty.
    if (const std::vector<std::string> words = wordsOf(cell); !words.empty())
      return objectIdOf(words.front());
  }
  return PID_Hawk;
}

Rows<QelPet::PetData> PetDungeonConf::BattlePets() {
  Rows<QelPet::PetData> pets;
  for (const std::string& cell : {d_pet_1, d_pet_2, d_pet_3, d_pet_4, d_pet_5, d_pet_6}) {
    const std::shared_ptr<QelPet::PetData> pet = AddPetData(&pets, cell);
    if (!pet) continue;
    // The pet is already in the list, so the modes count from 1 and skip unused cells: if only
    // d_pet_1 and d_pet_3 give pets, these get 1 and 2.
    pet->eMode = QelPet::PetItem_EmbattleMode(static_cast<int>(pets.size()));
    pet->item->EmMode(pet->eMode);
    pet->autoSkill = true;
  }
  return pets;
}

Rows<ArmyData> PetDungeonConf::BattleArmies() const {
  Rows<ArmyData> armies;
  for (const std::string& cell : {d_army_1, d_army_2, d_army_3, d_army_4, d_army_5}) {
    const std::vector<int> numbers = entryOf(cell, challenge_id);
    if (numbers.empty()) continue;
    const auto army = std::make_shared<ArmyData>();
    army->avatar_id = numbers[0];
    // Numbers that the cell leaves out keep the defaults of ArmyData: 7, 3 sets avatar_id 7 and
    // level 3 but no count.
    if (numbers.size() > 1) army->level = numbers[1];
    if (numbers.size() > 2) army->num(numbers[2]);
    armies.push_back(army);
  }
  return armies;
}

Rows<HeroData> PetDungeonConf::BattleHeroes() const {
  Rows<HeroData> heroes;
  for (const std::string& cell : {d_hero_1, d_hero_2}) {
    const std::vector<int> numbers = entryOf(cell, challenge_id);
    if (numbers.empty()) continue;
    const auto hero = std::make_shared<HeroData>();
    hero->objectID = numbers[0];
    hero->leftTopPos = -1;
    hero->friend_ = true;
    // A hero has no count, so a third number in the cell has no effect.
    if (numbers.size() > 1) hero->level = numbers[1];
    heroes.push_back(hero);
  }
  return heroes;
}

std::shared_ptr<QelPet::PetData> PetDungeonConf::AddPetData(Rows<QelPet::PetData>* list,
                                                            const std::string& entry) const {
  const std::vector<int> numbers = entryOf(entry, challenge_id);
  if (numbers.empty()) return nullptr;
  // Enemy pets are looked up among the boss rows only. An id without such a row gives no pet, and
  // no log line is written here.
  const std::shared_ptr<PetConf> conf = PetConfManager::Instance()->GetConf(numbers[0], true);
  if (!conf) return nullptr;
  const auto pet = std::make_shared<QelPet::PetData>();
  pet->item = std::make_shared<QelPet::PetItem>();
  pet->item->pet_id = conf->pet_id;
  pet->objectID = numbers[0];
  // The level is stored twice, in the battle record and in its item, and the two have to agree.
  if (numbers.size() > 1) pet->level = pet->item->pet_level = numbers[1];
  pet->IsBoss(true);
  // The shown level can differ from the real one: 12, 5, 30 gives level 5 but shows 30, while 12,
  // 5 shows 5.
  pet->bossShowLevel = numbers.size() > 2 ? numbers[2] : pet->level;
  // A null list is allowed and gives just the record. The list shares the object, so the skill
  // calls below still affect its entry.
  if (list) list->push_back(pet);
  // d_seckill is compared with the pet_id, not with the object id that the cells use.
  if (!d_seckill.empty() && d_seckill == pet->item->pet_id) pet->SetSecondSkill();
  pet->SetInterruptSkills();
  return pet;
}

}  // namespace Conf
