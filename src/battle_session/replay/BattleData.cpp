/*
 * Holds what is looked up or reported about a battle. Robbing a building updates its entry through
 * AddRobData, and ServerRotData turns the entries into JSON. Artifact levels are copied from the
 * heroes of both sides and later read by hero id, while smith and follower data from a reply are
 * tied to the heroes themselves. For a replay, SetExtraDataRelationships must run before
 * SetReplayHeroExtraDataRelationships, which hands out the objects that the first one made.
 * Searches take the first match and go through the lists in order.
 */
#include "battle_session/replay/BattleData.h"

#include "config/pets/PetMoshenConf.h"
#include "core/json/JsonDataReflector.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "heroes/data/PlayerDataExtra.h"
#include "inventory/items/Item.h"
#include "inventory/items/SmithData.h"
#include "pets/collection/PetItem.h"
#include "pets/fighting/PetData.h"

DESCRIBE(BattlePlayerInfo) { FIELDS(nickname, exp, achieve_point, name, union_id, flag); }

// None of the private members is listed; the robbed amounts become JSON separately, in
// ServerRotData.
DESCRIBE(BattleData) {
  FIELDS(BattleID, LootGold, LootOil, AttackPoints, BeAttackPoints, WarPoints, ExtraAwards,
         ExtraChest, BattleTime, BattleReplayData, battleResult, battleReplayEvents, heroOrders,
         RandSeed, UsedRearchPos, replayVer, total_battle_time, HeroExtraHpAttack, BlessingAttData,
         BlessingDefData, attack_player, defence_player, petCmds, SelPet, trainingQueue,
         player_extra_attack, player_extra_defence);
}

// The first matching pair decides, even if later ones differ; 0 means that no pair matches.
int BattleData::GetRelativeDamage(int atkId, int tgtId) const {
  for (const QelPet::RelativeDamageData& pair : mRelLst) {
    if (pair.relativeAttack == atkId && pair.relativeTarget == tgtId) return pair.damageReduce;
  }
  return 0;
}

// Pets of the highest rank protect their hero's side.
void BattleData::SetRelativeDamageData(const std::vector<std::shared_ptr<HeroData>>& heros) {
  mRelLst.clear();
  // Pairs are added in the order of the heroes and duplicates stay, so in GetRelativeDamage the
  // earlier hero's value wins.
  for (const auto& hero : heros) {
    const auto pet = hero->PItem();
    const auto row = pet && pet->IsMoshen() ? pet->MoshenUpCnf() : nullptr;
    if (!row) continue;
    for (const auto& pair : row->RelativeDamageDataList()) mRelLst.push_back(*pair);
  }
}

// Replaces the pairs with a ready list, without looking at any pets.
void BattleData::SetRelativeDamageData(const std::vector<QelPet::RelativeDamageData>& list) {
  mRelLst = list;
}

// There is one entry per building and resource, so a town centre has one for gold and one for
// food. Values are overwritten, not added: 75 left of 100 and then 40 left of 100 end as one entry
// with 100 and 40.
void BattleData::AddRobData(int bid, int btp, Resource rc, int tRob, int cRob) {
  RobData* known = FindRobData(bid, rc);
  if (!known) {
    if (!mRobDatas) mRobDatas = std::make_shared<std::vector<RobData>>();
    known = &mRobDatas->emplace_back(RobData{bid, btp, rc});
  }
  known->totalRob = tRob;
  known->canRob = cRob;
}

// The pointer leads into the vector, so it must not be kept across an AddRobData that adds an
// entry, or across ClearRobData.
BattleData::RobData* BattleData::FindRobData(int bid, Resource rc) {
  if (!mRobDatas) return nullptr;
  for (RobData& robbed : *mRobDatas) {
    if (robbed.build_id == bid && robbed.robRes == rc) return &robbed;
  }
  return nullptr;
}

// The list itself stays, so ServerRotData then gives an empty list instead of null.
void BattleData::ClearRobData() {
  if (mRobDatas) mRobDatas->clear();
}

std::shared_ptr<JsonList> BattleData::ServerRotData() const {
  if (!mRobDatas) return nullptr;
  return std::make_shared<JsonList>(
      VqJson::JsonDataReflector::Instance()->getArrayFromGenericObject(*mRobDatas));
}

namespace {

using Heroes = std::vector<std::shared_ptr<HeroData>>;
using ArtifactLevels = std::vector<HeroArtifactSkillLevel>;

// The first hero of a kind counts.
const HeroArtifactSkillLevel& levelsOf(const ArtifactLevels& levels, int heroId) {
  // Static, because a reference to it is returned; a hero that is not in the list gets its default
  // levels.
  static const HeroArtifactSkillLevel none;
  const auto found = std::ranges::find(levels, heroId, &HeroArtifactSkillLevel::hero_id);
  return found == levels.end() ? none : *found;
}

// Copies the levels as they are now; later changes to a hero show only after the lists are set
// again.
ArtifactLevels artifactsOf(const Heroes& heroes) {
  ArtifactLevels levels;
  for (const auto& hero : heroes) {
    levels.push_back({hero->objectID, hero->SkillLevel(), hero->SkillItemLevel()});
  }
  return levels;
}

Heroes heroesOf(const PlayerData& player) {
  Heroes heroes;
  for (const auto& [kind, hero] : player.heroDict) heroes.push_back(hero);
  return heroes;
}

void tieItems(const Heroes& heroes, const JsonMap& reply, const char* key,
              const std::shared_ptr<BattleData::BattleSmithAdapter>& smith) {
  using SmithList = std::vector<std::shared_ptr<Inv::SmithData>>;
  // Cleared before the reply is checked, so a reply without this list leaves no smith data from an
  // earlier one.
  smith->smithing_item_list.clear();
  const JsonValue list = reply.get(key);
  if (!list.list()) return;
  smith->smithing_item_list =
      VqJson::JsonDataReflector::Instance()->getCustomGenericObjectFromArray<SmithList>(list);
  for (const auto& hero : heroes) {
    if (!hero || !hero->equipment_list) continue;
    // All items share one adapter and ask it by guid; an item the smith never touched gets null
    // from it.
    for (const auto& item : *hero->equipment_list) item->SetISmithData(smith);
  }
}

// Null if the reply has no such map, which also replaces the side's earlier data in
// SetExtraDataRelationships.
std::shared_ptr<QuvData::PlayerDataExtra> tieFollowers(const Heroes& heroes, const JsonMap& reply,
                                                       const char* key) {
  const JsonValue told = reply.get(key);
  if (!told.map()) return nullptr;
  const auto extra =
      VqJson::JsonDataReflector::Instance()->getCustomObjectFromJsonData<QuvData::PlayerDataExtra>(
          told);
  extra->SetFollowHeroRelationships(heroes);
  return extra;
}

void setSide(const std::vector<std::shared_ptr<QelPet::PetData>>& pets, bool friendly) {
  for (const auto& pet : pets) pet->friend_ = friendly;
}

}  // namespace

// For a running battle: the player's heroes count as the attackers, the opponent's as the
// defenders.
void BattleData::SetRelativeArtifactSkillDatas() {
  const PlayerManager& players = *PlayerManager::instance();
  SetReplayRelativeArtifactSkillDatas(heroesOf(*players.Player), heroesOf(*players.Opponent));
}

void BattleData::SetReplayRelativeArtifactSkillDatas(const Heroes& attacks,
                                                     const Heroes& defenses) {
  mAtkArtSkillLeves = artifactsOf(attacks);
  mDefArtSkillLeves = artifactsOf(defenses);
}

int BattleData::GetAttackArtifactLevel(int heroId) const {
  return levelsOf(mAtkArtSkillLeves, heroId).item_level;
}

int BattleData::GetDefenseArtifactLevel(int heroId) const {
  return levelsOf(mDefArtSkillLeves, heroId).item_level;
}

int BattleData::GetAttackArtifactSkillLevel(int heroId) const {
  return levelsOf(mAtkArtSkillLeves, heroId).skill_level;
}

int BattleData::GetDefenseArtifactSkillLevel(int heroId) const {
  return levelsOf(mDefArtSkillLeves, heroId).skill_level;
}

// Without a reply all ties stay as they were, whereas a reply that lacks a list empties that
// side's.
void BattleData::SetHeroRelationships(const Heroes& attacks, const Heroes& defenses,
                                      const std::shared_ptr<JsonMap>& reply) {
  if (!reply) return;
  tieItems(attacks, *reply, "attack_smithing_item_list", AttackSmithAdapter());
  tieItems(defenses, *reply, "defense_smithing_item_list", DefenseSmithAdapter());
}

void BattleData::SetExtraDataRelationships(const Heroes& attacks, const Heroes& defenses,
                                           const std::shared_ptr<JsonMap>& reply) {
  if (!reply) return;
  player_extra_attack = tieFollowers(attacks, *reply, "player_extra_attack");
  player_extra_defence = tieFollowers(defenses, *reply, "player_extra_defence");
}

void BattleData::SetReplayHeroExtraDataRelationships(const Heroes& replayHeroes) {
  for (const auto& hero : replayHeroes) {
    // The hero's side picks the data, so friend_ must be set before; a friend is on the attacking
    // side.
    hero->SetIFindFollowHero(hero->friend_ ? player_extra_attack : player_extra_defence);
  }
}

// Made on first use and then kept, so items tied earlier see the list when tieItems refills it.
const std::shared_ptr<BattleData::BattleSmithAdapter>& BattleData::AttackSmithAdapter() {
  if (!mAtkSmadapter) mAtkSmadapter = std::make_shared<BattleSmithAdapter>();
  return mAtkSmadapter;
}

const std::shared_ptr<BattleData::BattleSmithAdapter>& BattleData::DefenseSmithAdapter() {
  if (!mDfsSmAdapter) mDfsSmAdapter = std::make_shared<BattleSmithAdapter>();
  return mDfsSmAdapter;
}

void BattleData::BattlePets(std::vector<std::shared_ptr<QelPet::PetData>> pets) {
  // The side is set before the move, which leaves the parameter without its pets.
  setSide(pets, true);
  mBattlePets = std::move(pets);
}

void BattleData::OppoPets(std::vector<std::shared_ptr<QelPet::PetData>> pets) {
  setSide(pets, false);
  mOppoPets = std::move(pets);
}

// Searches only the pets set through BattlePets, not the opponent's, as does GetSelectedBattlePet.
std::shared_ptr<QelPet::PetData> BattleData::GetBattlePetByEmbattle(int mode) const {
  for (const auto& pet : mBattlePets) {
    if (static_cast<int>(pet->eMode) == mode) return pet;
  }
  return nullptr;
}

std::shared_ptr<QelPet::PetData> BattleData::GetSelectedBattlePet(int id) const {
  for (const auto& pet : mBattlePets) {
    if (pet->objectID == id) return pet;
  }
  return nullptr;
}

// An unknown id keeps the earlier choice and gives null, so the caller can tell that nothing
// changed.
std::shared_ptr<QelPet::PetData> BattleData::SetSelectedBattlePet(int id) {
  const auto found = GetSelectedBattlePet(id);
  if (found) SelPet = found;
  return found;
}

DESCRIBE(BattleData::RobData) { FIELDS(build_id, build_type, robRes, totalRob, canRob); }

DESCRIBE(BattleData::BattleSmithAdapter, IFindSmithData) { FIELDS(smithing_item_list); }

std::shared_ptr<Inv::SmithData> BattleData::BattleSmithAdapter::GetSmithData(
    const std::string& guid) const {
  for (const auto& item : smithing_item_list) {
    if (item->item_guid == guid) return item;
  }
  return nullptr;
}
