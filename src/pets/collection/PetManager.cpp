/*
 * Keeps the pets and souls of the player, of his opponent and of the attacker in a replay, answers
 * look-ups in them and merges what the server sends. JSON replies pass by key into
 * SetRuntimePlayerPetData(), which prepares a whole side before storing it, while typed records go
 * one by one through SetPetItem() and SetSoul(). Look-ups for the player go through
 * GetPlayerPetData(), which picks the side by the active scene, so the same call reads other data
 * during a replay. HasMoshen() alone reads mPlayer directly.
 */
#include "pets/collection/PetManager.h"

#include "battle_session/scenes/ReplaySceneManager.h"
#include "config/core/GameplayConfManager.h"
#include "config/core/Rows.h"
#include "config/items/ItemConfManager.h"
#include "config/pets/PetItemConfManager.h"
#include "engine/store/Settings.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QELCamera.h"
#include "inventory/items/ItemDataManager.h"
#include "inventory/items/ResItem.h"
#include "net/requests/AskBackend.h"
#include "net/requests/Reply.h"
#include "pet_modes/cards/PetLists.h"
#include "pets/collection/PetDungeonData.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PetItemConf.h"
#include "pets/collection/PetSoul.h"
#include "pets/collection/PlayerPetData.h"
#include "pets/requests/PetChallengeData.h"
#include "pets/requests/PetCultivateData.h"

namespace QelPet {

DESCRIBE_ENUM(EBattleSk) { MEMBERS(Unknow, None, Dungeon, Pvp, Champion, CrossChampion, Raid); }

DESCRIBE_ENUM(PetManager_TutSk) {
  MEMBERS(None, Entrance, Pick, MoveControl, BattleSkill, CompoundPet, All);
}

DESCRIBE(PetManager::MainSkillConf) { FIELDS(moqi_num, skill_num); }

DESCRIBE(PetManager) {}

// The player's data exists from the start, because HasMoshen() and SetRuntimePlayerPetData() use
// mPlayer without a null check.
PetManager::PetManager() : mPlayer(std::make_shared<PlayerPetData>()) {}

// Both conditions must hold: the switch is at least 1 and the town center has reached the
// configured level. With a limit of 5, level 4 is refused and level 5 passes.
bool PetManager::IsRelease() {
  auto* const settings = Conf::GameplayConfManager::Instance();
  return settings->GetConfField(cPetKey) >= 1 &&
         player().GetTownCenterLevel() >= settings->GetConfField(cPetTownLvKey);
}

// The player gets a new empty object and not null, which keeps mPlayer usable. Whoever still holds
// the old shared pointer keeps the former player's data, cut off from the manager.
void PetManager::ForgetPlayer() {
  mPlayer = std::make_shared<PlayerPetData>();
  mOppo = mLogPlayer = nullptr;
  mPlayerPvpData = mOppoPvpData = nullptr;
  mBattleSk = EBattleSk::None;
  mDungeonData = nullptr;
  mPvpStatus = nullptr;
  mPetRaidData = nullptr;
  mRaidBoss = nullptr;
  mIsRaidGiveup = mIsRaidWin = false;
  mPetTower = nullptr;
}

// In a replay the attacker's data takes the player's place, and it is created empty on first use
// so that callers need no null check. Outside a replay mLogPlayer is ignored even if it is set.
std::shared_ptr<PlayerPetData> PetManager::GetPlayerPetData() {
  if (!IsReplayScene()) return mPlayer;
  if (!mLogPlayer) mLogPlayer = std::make_shared<PlayerPetData>();
  return mLogPlayer;
}

std::shared_ptr<PlayerPetData> PetManager::RuntimePlayerPetData(bool isPlayer) {
  if (isPlayer) return GetPlayerPetData();
  if (!mOppo) mOppo = std::make_shared<PlayerPetData>();
  return mOppo;
}

std::shared_ptr<PlayerPetData> PetManager::GetRuntimePetData(bool isPlayer) {
  return isPlayer ? GetPlayerPetData() : mOppo;
}

bool PetManager::IsReplayScene() const { return QELCamera::ActiveScene<ReplaySceneManager>(); }

// Drops the sides that belong to one battle or replay; the player's own data in mPlayer stays.
void PetManager::ClearBattleRoleVarPetData() {
  mLogPlayer = nullptr;
  mOppo = nullptr;
}

const PetManager::Pets* PetManager::PlayerPetItems() { return GetPlayerPetData()->pet_list.get(); }

const std::vector<std::shared_ptr<PetSoul>>* PetManager::PlayerPetSouls() {
  return GetPlayerPetData()->pet_soul_list.get();
}

PetManager::Pet PetManager::GetPetItem(const std::string& petId, bool isPlayer) {
  return RuntimePlayerPetData(isPlayer)->GetPetItem(petId);
}

std::shared_ptr<PetSoul> PetManager::GetSoulByCode(const std::string& itemCode, bool isPlayer) {
  return RuntimePlayerPetData(isPlayer)->GetSoulByCode(itemCode);
}

// Shared filter behind the look-ups by kind and by fill type. It keeps the order of the soul list
// and gives an empty result when the player has no such list.
template <class Matches>
std::vector<std::shared_ptr<PetSoul>> PetManager::SoulsWhose(const Matches& matches) {
  std::vector<std::shared_ptr<PetSoul>> found;
  const auto* const souls = PlayerPetSouls();
  if (!souls) return found;
  for (const std::shared_ptr<PetSoul>& soul : *souls) {
    // A soul whose row is missing or is no PetSoulConf is left out, since there is nothing to
    // match against.
    const auto row = std::dynamic_pointer_cast<PetSoulConf>(soul->ItCf());
    if (row && matches(*row)) found.push_back(soul);
  }
  return found;
}

std::vector<std::shared_ptr<PetSoul>> PetManager::GetSoulsBySk(int soulKind) {
  return SoulsWhose(
      [&](const PetSoulConf& row) { return static_cast<int>(row.soul_type) == soulKind; });
}

std::vector<std::shared_ptr<PetSoul>> PetManager::GetMoshenSouls() {
  return GetSoulsBySk(static_cast<int>(PetSoulConf::SoulSk::Essence));
}

// Takes the first one in list order if there are several, and null if there is none.
std::shared_ptr<PetSoul> PetManager::GetMannaSoul() {
  const auto souls = GetSoulsBySk(static_cast<int>(PetSoulConf::SoulSk::Manna));
  return souls.empty() ? nullptr : souls.front();
}

std::vector<std::shared_ptr<PetSoul>> PetManager::GetSoulsByFillType(int fillType) {
  return SoulsWhose([&](const PetSoulConf& row) { return row.fill_type == fillType; });
}

PetManager::Pet PetManager::GetPetItemByHero(bool isPlayer, int heroId) {
  return RuntimePlayerPetData(isPlayer)->GetPetItemByHero(heroId);
}

std::shared_ptr<EquipPet> PetManager::GetEquipPetByHero(int heroId) {
  return GetPlayerPetData()->GetEquipPetByHero(heroId);
}

std::shared_ptr<EquipPet> PetManager::GetEquipPetByPet(const std::string& petId) {
  return GetPlayerPetData()->GetEquipPetByPet(petId);
}

std::shared_ptr<DefensePet> PetManager::GetDefensePetByPet(const std::string& petId,
                                                           bool isPlayer) {
  return RuntimePlayerPetData(isPlayer)->GetDefensePetByPet(petId);
}

std::shared_ptr<DefensePet> PetManager::GetDefensePetByBuildId(int buildId, bool isPlayer) {
  return RuntimePlayerPetData(isPlayer)->GetDefensePetByBuildId(buildId);
}

// Tries the text as the item code of a soul first and asks the general item store only when no
// soul has it, so a soul wins if both would match.
std::shared_ptr<Inv::Item> PetManager::FindItemByGuid(const std::string& text) {
  if (const auto soul = GetSoulByCode(text)) return soul;
  return ItemDataManager::Instance()->getItemByGuid(text);
}

// A null list and an empty one are treated alike: both fall back to LegacyItems(), so battle code
// has at least one pet to work with.
const PetManager::Pets& PetManager::PlayerBattlePetItems() {
  const Pets* const pets = PlayerPetItems();
  return pets && !pets->empty() ? *pets : LegacyItems();
}

// Searches the battle list and not the owned one, so a player without pets can still find the pet
// from LegacyItems() here.
PetManager::Pet PetManager::GetBattlePet(const std::string& petId) {
  return Conf::FirstRow(PlayerBattlePetItems(), &PetItem::pet_id, petId);
}

// Built on the first call and then reused, so the same pet object is handed out until
// ClearLegacyItems().
const PetManager::Pets& PetManager::LegacyItems() {
  if (mLegacyItems.empty()) {
    const Pet& pet = mLegacyItems.emplace_back(std::make_shared<PetItem>());
    pet->pet_id = "4001";
    pet->level = 1;
  }
  return mLegacyItems;
}

// Counts pets evolved at least twice, where MoqiNum() counts those evolved at least once.
// Evolutions of 0, 1 and 2 give 1 here and 2 there.
int PetManager::MoshenNum() {
  const Pets* const pets = PlayerPetItems();
  return pets ? static_cast<int>(
                    std::ranges::count_if(*pets, [](const Pet& pet) { return pet->evolution > 1; }))
              : 0;
}

int PetManager::MoqiNum() {
  const Pets* const pets = PlayerPetItems();
  return pets ? static_cast<int>(
                    std::ranges::count_if(*pets, [](const Pet& pet) { return pet->evolution > 0; }))
              : 0;
}

// Asks about the player's own pets even during a replay, unlike the two counts above.
bool PetManager::HasMoshen() const {
  return mPlayer->pet_list &&
         std::ranges::any_of(*mPlayer->pet_list, [](const Pet& pet) { return pet->IsMoshen(); });
}

// An owned pet is returned as it is, so changes to the result reach the player's data. Otherwise a
// sample is made from the table row; an id without a PetItemConf row gives null.
PetManager::Pet PetManager::NewPetItem(const std::string& petId) {
  if (const Pet owned = GetPetItem(petId)) return owned;
  const auto row = std::dynamic_pointer_cast<PetItemConf>(
      Conf::PetItemConfManager::Instance()->GetPetItemConf(petId));
  return row ? NewPetItem(*row) : nullptr;
}

// The sample stays out of the pet list. It has no guid from a server, so the item code serves as
// both guid and code.
PetManager::Pet PetManager::NewPetItem(const PetItemConf& row) {
  if (const Pet owned = GetPetItem(row.pet_id)) return owned;
  const auto sample = std::make_shared<PetItem>();
  sample->pet_id = row.pet_id;
  sample->item_guid = sample->item_code = row.item_code;
  sample->IsSample(true);
  return sample;
}

std::shared_ptr<Inv::Item> PetManager::NewSampleItem(const std::string& itemCode) {
  const auto row = Conf::ItemConfManager::Instance()->getItemConfig(itemCode);
  return row ? ItemDataManager::Instance()->newItemInstance(row, 0) : nullptr;
}

// Compares the stack of the owned soul with the stack of each entry. The loop doesn't stop at the
// first shortage, so that dlg hears about all entries. Owning 3 and needing 5 reports (3, 5) and
// makes the result false; an empty list counts as enough.
bool PetManager::IsRequiredItemEnough(
    const Items& lst,
    const Delegate<void(const std::shared_ptr<Inv::Item>&, int owned, int required)>& dlg) {
  bool enough = true;
  for (const std::shared_ptr<Inv::Item>& item : lst) {
    const auto soul = GetSoulByCode(item->item_code);
    const int owned = soul ? soul->stack : 0;
    dlg(item, owned, item->stack);
    enough &= owned >= item->stack;
  }
  return enough;
}

// Works like IsRequiredItemEnough(), but each resource reports its own current amount and decides
// itself whether that is enough.
bool PetManager::IsRequiredResEnough(
    const std::vector<std::shared_ptr<Inv::ResItem>>& lst,
    const Delegate<void(const std::shared_ptr<Inv::ResItem>&, int owned, int required)>& dlg) {
  bool enough = true;
  for (const std::shared_ptr<Inv::ResItem>& resource : lst) {
    dlg(resource, resource->CurNum(), resource->res_num);
    enough &= resource->HasEnough();
  }
  return enough;
}

// Settings are read while the list is empty. The resize then pads a short or absent list with
// zeros and cuts a long one, so indexing by step stays in range.
std::vector<int>& PetManager::TutVals() {
  if (mTutVals.empty()) mTutVals = Settings::integers(cTutKey);
  mTutVals.resize(static_cast<int>(TutSk::All));
  return mTutVals;
}

int PetManager::GetTutVal(TutSk step) { return TutVals()[static_cast<int>(step)]; }

// Writes the whole list back at once. TutVals() must come first, as it fills mTutVals with the
// values of the other steps, which would otherwise be lost from the settings.
void PetManager::SetTutVal(TutSk step, int value) {
  TutVals()[static_cast<int>(step)] = value;
  Settings::set(cTutKey, mTutVals);
}

void PetManager::SetNormalRoleVarPetData(const JsonMap& reply, bool isPlayer) {
  SetRoleVarPetDataByKey(reply, "pet", isPlayer);
}

void PetManager::SetOppoRoleVarPetData(const JsonMap& reply) {
  SetRoleVarPetDataByKey(reply, "opponent_pets", false);
}

// Call this while the replay scene is active. Only then does the attacker's side go to mLogPlayer;
// in another scene it would be copied into the player's own data.
void PetManager::SetBattleLogPetData(const JsonMap& log) {
  SetRoleVarPetDataByKey(log, "pet_attack", true);
  SetRoleVarPetDataByKey(log, "pet_defence", false);
}

// A reply without the key, or with something other than a map under it, leaves the present data as
// it was.
void PetManager::SetRoleVarPetDataByKey(const JsonMap& reply, const std::string& key,
                                        bool isPlayer) {
  const JsonValue pets = reply.get(key);
  if (pets.map()) SetRuntimePlayerPetData(*pets.map(), isPlayer);
}

// The side is sorted and its magic set up before it is stored, so readers don't meet a
// half-prepared one. Only the player's side gets runtime positions.
void PetManager::SetRuntimePlayerPetData(const JsonMap& pets, bool isPlayer) {
  const auto told = recordOf<PlayerPetData>(pets);
  told->SortPetItems();
  told->InitPetMagicReleased();
  if (isPlayer) told->SetRuntimePositions();
  if (!isPlayer) {
    mOppo = told;
  } else if (IsReplayScene()) {
    mLogPlayer = told;
  } else {
    // The live player is updated in place while the other two sides are replaced, so shared
    // pointers to mPlayer handed out earlier go on showing current data.
    mPlayer->CopyProperties(*told);
  }
}

void PetManager::SetSingleDungeonData(const JsonMap& dungeon) {
  mDungeonData = recordOf<PetDungeonData>(dungeon);
}

// A pet already held is updated inside its existing object, so other holders see the change. A new
// one is prepared, given a place and added, and the list is sorted last, when it is complete.
PetManager::Pet PetManager::SetPetItem(const Pet& pet) {
  // The reference outlives the temporary pointer because the manager itself keeps that side alive.
  auto& pets = GetPlayerPetData()->pet_list;
  if (!pets) pets = std::make_shared<Pets>();
  if (const Pet held = GetPetItem(pet->pet_id)) {
    held->CopyProperties(*pet);
    return pet;
  }
  pet->InitMagicReleased();
  SetPetRuntimePosition(*pets, pet);
  pets->push_back(pet);
  GetPlayerPetData()->SortPetItems();
  return pet;
}

// The stack in the reply is the new total, not a gain. With 5 held and 8 told, the stack becomes 8
// and add_stack 3; with 2 told it becomes 2 and add_stack -3.
std::shared_ptr<PetSoul> PetManager::SetSoul(const std::shared_ptr<PetSoul>& soul) {
  auto& souls = GetPlayerPetData()->pet_soul_list;
  if (!souls) souls = std::make_shared<std::vector<std::shared_ptr<PetSoul>>>();
  std::shared_ptr<PetSoul> held = GetPlayerPetData()->GetSoul(soul->item_guid);
  // Must be read before the stack is overwritten, or the difference would come out as 0.
  const int before = held ? held->stack : 0;
  if (!held) held = souls->emplace_back(soul);
  held->stack = soul->stack;
  held->add_stack = soul->add_stack = soul->stack - before;
  // A soul that is used up leaves the list, so look-ups don't find empty stacks.
  if (held->stack < 1) std::erase(*souls, held);
  return held;
}

// Sorts by the real type of each item: souls and pets go to their own lists, the rest to the
// general item store.
void PetManager::AddItemsToBag(const Items& items) {
  for (const std::shared_ptr<Inv::Item>& item : items) {
    if (const auto soul = std::dynamic_pointer_cast<PetSoul>(item)) {
      SetSoul(soul);
    } else if (const auto pet = std::dynamic_pointer_cast<PetItem>(item)) {
      SetPetItem(pet);
    } else {
      ItemDataManager::Instance()->setRecvItem(item);
    }
  }
}

void PetManager::AddChallengeItemsToBag(const PetChallengeData& reply) {
  if (reply.code == 0 && reply.items) AddItemsToBag(reply.items->bag_souls);
}

// A refused request changes nothing: the player is told why, and no soul, pet or resource is taken
// over.
void PetManager::SaveServerPetItems(const PetCultivateData& reply) {
  if (reply.code != 0) {
    tellRefusal(reply.message, reply.code);
    return;
  }
  for (const std::shared_ptr<PetSoul>& soul : reply.items) SetSoul(soul);
  if (reply.pet) SetPetItem(reply.pet);
  player().SyncCheckServerData(reply.res);
}

// Must run before the pet joins the list, or its old position would count as taken.
void PetManager::SetPetRuntimePosition(const Pets& pets, const Pet& pet) {
  pet->position = GetPetItemByPosition(pets);
}

int PetManager::GetPetItemByPosition(const Pets& pets) const {
  int position = 0;
  // The lambda captures position by reference, so each turn of the loop tests the raised number.
  // Places 0, 1 and 3 taken give 2; an empty list gives 0.
  const auto isTaken = [&](const Pet& pet) { return pet->position == position; };
  while (std::ranges::any_of(pets, isTaken)) ++position;
  return position;
}

}  // namespace QelPet
