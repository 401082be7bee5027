/*
 * Holds the state of one player and keeps the amounts that depend on each other in step. Server
 * replies pass through KnownAmounts before they replace gold, food or iron, while local changes
 * are applied at once and flagged. A change of gold can pull the vault down with it, and a change
 * of experience has to be followed by working out the level again. Battle results are counted from
 * backups taken beforehand. Heroes and items get links back to this record through
 * shared_from_this, so a shared_ptr must own the record before any of them is linked.
 */
#include "game/player/PlayerData.h"

#include "alliance/guild/GuildInfoData.h"
#include "base/scene/BuildSceneManager.h"
#include "battle/hero_posts/DefensePost.h"
#include "config/core/GameplayConfManager.h"
#include "config/shop/BanConfManager.h"
#include "config/units/ArmoyTalentConfManager.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "config/units/HeroSkillConfManager.h"
#include "config/units/MagicConfManager.h"
#include "config/units/SkillConf.h"
#include "core/json/JsonDataReflector.h"
#include "core/logs/ZVGdb.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/objects/QELObjectID.h"
#include "game/player/KnownAmounts.h"
#include "game/player/PlayerCastleArmy.h"
#include "game/player/PlayerManager.h"
#include "game/player/Purse.h"
#include "game/player/ServerResData.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "heroes/data/FollowHeroDecorator.h"
#include "heroes/data/HeroData.h"
#include "heroes/data/PlayerDataExtra.h"
#include "inventory/items/BagItemData.h"
#include "inventory/items/Item.h"
#include "inventory/items/SmithData.h"
#include "l10n/LangMappingKeys.h"
#include "modes/player_challenges/ChallengeInfo.h"
#include "net/commands/Scmd10000.h"
#include "net/link/OnCommand.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"

DESCRIBE(PDNameData) { FIELDS(hero_id, endtime); }

DESCRIBE(SingleRecord) { FIELDS(Level, Star, LootGold, LootOil); }

DESCRIBE(PlayerData, IFindItemData, IFindSmithData, IFindHeroData) {
  FIELDS(DT_ID, SNS_ID, GUID, SITE_ID, SERVER_ID, SERVER_NAME, USER_NAME, B_Email, open_datetime,
         roleName, avatar, avatar_frame, avatar_title, str_avatar_title, is_name_changed, getItems,
         itemData, smithing_item_list, player_extra, heroDict, armyList, reinforcements,
         ListLieMings, BuildData, deleteBuildingList, accData, hut_price, pet_coin, GuildInfo,
         EmpireChallengeCount, EmpireChallengeStars, EmpireChallengeCooldown,
         EmpireChallengeUpdateTimestamp, SerOpponentV2, vip, pvpInfo, SingleRecords, RecentBattle,
         FreeHorn, FreeRecruitNumber, FreeAskNumber, OnlineStatus, WorkNum, groupId, productGold,
         productOil, robRatio, ExpBK, BanName, NeedUpdateNickName, NeedUpdateNickNameUI,
         NeedUpdateGem, NeedUpdateGemUI, NeedUpdateGold, NeedUpdateGoldUI, NeedUpdateGoldMaxUI,
         NeedUpdateFood, NeedUpdateFoodUI, NeedUpdateFoodMaxUI, NeedUpdateIron, NeedUpdateIronUI,
         NeedUpdateIronMaxUI, NeedUpdateExp, NeedUpdateExpUI, NeedUpdateAcheivePoint,
         NeedUpdateAcheivePointUI, NeedUpdateWAcheivePoint, NeedUpdateWAcheivePointUI,
         NeedUpdateCastleStatus, NeedUpdateSoldierLevel, NeedUpdateTownCenterLevel,
         NeedUpdateShieldEndTime, WaitUpdateShieldEndTimeUI, NeedUpdateNatureUpdateTime,
         NeedUpdateTutorial, NeedUpdateVaultCapacity, NeedUpdateWarPoints, NeedUpdateWarPointsUI,
         NeedUpdateArchLevel, NeedUpdateWLevelUI, NeedUpdateArenaCoin, NeedUpdateHeroExtraHp,
         NeedUpdatePlayerAvatarIcon, NeedUpdatePlayerAvatarFrame, NeedUpdatePlayerAvataTitle);
}

// These three are made here because other code may use them without a test. The bag, the smithing
// list and player_extra start as null, and the methods below check for that. The follow decorator
// cannot be made here: it needs shared_from_this, which does not work before a shared_ptr owns the
// record.
PlayerData::PlayerData()
    : reinforcements(std::make_shared<PlayerCastleArmy>()),
      GuildInfo(std::make_shared<GuildInfoData>()),
      pvpInfo(std::make_shared<ChallengeInfo>()) {}

using Conf::LangMappingKeys;

// What is there after a change: never less than nothing, nor more than a number holds.
static int changed(int amount, int change) {
  // The sum is made in 64 bits, so it cannot overflow before it is clamped: 100 with a change of
  // -150 gives 0, and INT_MAX with a change of 1 stays INT_MAX.
  return int(std::clamp<std::int64_t>(std::int64_t{amount} + change, 0, INT_MAX));
}

// The vault never protects more than there is.
static void keepVaultBelowGold(PlayerData& player) {
  // With 800 in the vault and 500 gold, the vault drops to 500 and is flagged for upload. It does
  // not grow back when gold rises again.
  if (player.GetGold() < player.GetVaultCapacity()) player.SetVaultCapacity(player.GetGold());
}

// The two limits differ: an arena amount of 0 changes nothing, while 0 pet coins is taken over as
// a real amount. No flag is raised, since the values come from the server.
static void syncCoins(PlayerData& player, const ServerResData& res) {
  if (res.arena_coin > 0) player.InitArenaCoin(res.arena_coin);
  if (res.pet_coin >= 0) player.pet_coin = res.pet_coin;
}

// shared_from_this throws when no shared_ptr owns the player. FollowDataAdapter makes the
// decorator on its first use, so the order in which heroes are linked does not matter.
static void relate(PlayerData& player, HeroData& hero) {
  hero.SetRelationships(player.shared_from_this(), player.FollowDataAdapter()->PlayerExtra());
}

void PlayerData::InitGem(int count) {
  if (count < 0) return;  // a reply did not tell it
  // With 100 gems told and 30 under way, 70 are stored. AddGem_ is left alone, so GetGem still
  // takes off what was spent locally.
  Gem = std::max(count - KnownAmounts::gemsUnderWay(*this), 0);
  NeedUpdateGemUI = true;
}

// Gem keeps the confirmed count and the spending is added up as a positive number in AddGem_. With
// 100 gems, a change of -30 makes AddGem_ 30: GetGem then gives 70 and GetCheckGem still 100. A
// gain is ignored here and has to come in through InitGem.
void PlayerData::AddGem(int change) {
  if (change >= 0) return;
  AddGem_ -= change;
  NeedUpdateGem = NeedUpdateGemUI = true;
  ZVTools::ZVGdb::L(fmt::format("AddGem {} {}", AddGem_, change));
}

// Folds the spending into the confirmed count: 100 with 30 spent becomes 70 with 0 spent, so
// GetGem gives 70 before and after. AddGem_ must be cleared last because GetGem reads it.
void PlayerData::SetCheckGem() {
  Gem = GetGem();
  AddGem_ = 0;
  NeedUpdateGemUI = true;
}

void PlayerData::InitGold(int count) {
  // Runs while Gold still holds the previous amount, so KnownAmounts is given the record before it
  // is overwritten.
  KnownAmounts::replace(*this, {.gold = count});
  Gold = GoldBK = count;
  NeedUpdateGoldUI = true;
  // Has to follow the assignment, as the vault is compared with the new amount.
  keepVaultBelowGold(*this);
}

// GoldBK takes the change as it is given, while Gold stops at 0: with 50 gold, a change of -80
// leaves Gold at 0 and lowers GoldBK by 80.
void PlayerData::AddGold(int change) {
  GoldBK += change;
  Gold = changed(Gold, change);
  NeedUpdateGold = NeedUpdateGoldUI = true;
  keepVaultBelowGold(*this);
}

// Stores the amount as given, without the clamp of AddGold. GoldBK and the flag for the HUD stay
// as they are, so this call alone does not make the HUD show the amount anew.
void PlayerData::SetGold(int count) {
  Gold = count;
  NeedUpdateGold = true;
  keepVaultBelowGold(*this);
}

// Food works as gold does, but has no vault to adjust. Its amount goes to KnownAmounts under the
// name oil.
void PlayerData::InitFood(int count) {
  KnownAmounts::replace(*this, {.oil = count});
  Food = FoodBK = count;
  NeedUpdateFoodUI = true;
}

void PlayerData::AddFood(int change) {
  FoodBK += change;
  Food = changed(Food, change);
  NeedUpdateFood = NeedUpdateFoodUI = true;
}

void PlayerData::SetFood(int count) {
  Food = count;
  NeedUpdateFood = true;
}

void PlayerData::InitIron(int count) {
  KnownAmounts::replace(*this, {.iron = count});
  Iron = IronBK = count;
  NeedUpdateIronUI = true;
}

void PlayerData::AddIron(int change) {
  IronBK += change;
  Iron = changed(Iron, change);
  NeedUpdateIron = NeedUpdateIronUI = true;
}

void PlayerData::SetIron(int count) {
  Iron = count;
  NeedUpdateIron = true;
}

// The capacities have no upload flag, only one for the HUD. AddGoldMax and its counterparts for
// food and iron go through these Init methods to raise it.
void PlayerData::InitGoldMax(int capacity) {
  GoldMax = capacity;
  NeedUpdateGoldMaxUI = true;
}

void PlayerData::AddGoldMax(int change) { InitGoldMax(GoldMax + change); }

void PlayerData::InitFoodMax(int capacity) {
  FoodMax = capacity;
  NeedUpdateFoodMaxUI = true;
}

void PlayerData::AddFoodMax(int change) { InitFoodMax(FoodMax + change); }

void PlayerData::InitIronMax(int capacity) {
  IronMax = capacity;
  NeedUpdateIronMaxUI = true;
}

void PlayerData::AddIronMax(int change) { InitIronMax(IronMax + change); }

// Goes through SetVaultCapacity so that the new size is uploaded; changed keeps it from falling
// below 0.
void PlayerData::AddVaultCapacity(int change) { SetVaultCapacity(changed(VaultCapacity, change)); }

void PlayerData::SetVaultCapacity(int gold) {
  VaultCapacity = gold;
  NeedUpdateVaultCapacity = true;
}

void PlayerData::InitWarPoints(int points) {
  WarPoints = points;
  NeedUpdateWarPointsUI = true;
}

void PlayerData::AddWarPoints(int change) { SetWarPoints(changed(WarPoints, change)); }

void PlayerData::SetWarPoints(int points) {
  WarPoints = points;
  NeedUpdateWarPoints = NeedUpdateWarPointsUI = true;
}

void PlayerData::AddArenaCoin(int change) {
  ArenaCoin = changed(ArenaCoin, change);
  NeedUpdateArenaCoin = true;
}

int PlayerData::MaxPetCoin() const {
  const int most = Conf::GameplayConfManager::Instance()->GetConfField("MaxPetCoin");
  // A table value below 1 counts as not set, and 10000 is used in its place.
  return most < 1 ? 10000 : most;
}

void PlayerData::SyncServerData(const ServerResData& res) {
  if (res.gem >= 0) InitGem(res.gem);
  // INT_MAX as each limit means that the storage capacities do not cut the amounts. Arena coins in
  // the reply are not taken over here, unlike in the two methods that follow.
  KnownAmounts::answered(*this, res, {.oil = INT_MAX, .iron = INT_MAX, .gold = INT_MAX});
  if (res.pet_coin >= 0) pet_coin = res.pet_coin;
}

void PlayerData::SyncCheckServerData(const ServerResData& res) {
  if (res.gem >= 0) InitGem(res.gem);
  // The limits are the capacities as stored at this moment, so these must be up to date before the
  // call. A false result makes Purse tell the player that there is no room.
  if (!KnownAmounts::answered(*this, res, {.oil = FoodMax, .iron = IronMax, .gold = GoldMax}))
    Purse::tellNoRoom();
  syncCoins(*this, res);
}

void PlayerData::ChangeResByServerData(const ServerResData& res) {
  // Compares with what the player can still spend, not with the confirmed count. With 100
  // confirmed and 30 spent, a reply of 70 changes nothing. Passing it on to InitGem would store
  // 70, and GetGem would take off the same 30 again and give 40.
  if (res.gem >= 0 && res.gem != GetGem()) InitGem(res.gem);
  KnownAmounts::answered(*this, res, {.oil = INT_MAX, .iron = INT_MAX, .gold = INT_MAX});
  syncCoins(*this, res);
}

void PlayerData::InitExp(int exp) {
  ExpBK = 0;
  Exp = exp;
}

// Level is stored and not worked out when it is read, so this has to follow each change of Exp.
// InitExp leaves that call to its caller; AddExp and UpdateExp make it themselves.
void PlayerData::InitLevel() {
  Level = QELUtility::PlayerExp2Level(Exp, ExpRatio);
  NeedUpdateExpUI = true;
}

void PlayerData::AddExp(int change) {
  ExpBK += float(change);
  Exp += change;
  InitLevel();
  NeedUpdateExp = true;
}

// Replaces the experience by the points that the table gives for the buildings in the active
// scene. Without a scene there is nothing to count, and the old value stays.
void PlayerData::UpdateExp() {
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  if (!scene) return;
  const int points = Conf::ArmoyTalentConfManager::Instance()->CulculateDefenceBuildingPoint(scene);
  const bool damaged = BuildData && BuildData->contains("damaged");  // some buildings are missing
  // Missing buildings would make the count too low, so a damaged layout can raise the experience
  // but not lower it: 500 held and 420 counted stays 500. With a whole layout the result is 420.
  Exp = damaged ? std::max(Exp, points) : points;
  ExpBK = float(Exp);
  InitLevel();
  NeedUpdateExp = true;
}

// Raises the upload flag as well, unlike InitWAcheivePoint. SetBattleAcheivePoint relies on this
// to get its result uploaded.
void PlayerData::InitAcheivePoint(int points) {
  AcheivePoint = points;
  NeedUpdateAcheivePoint = NeedUpdateAcheivePointUI = true;
}

// Somebody has won against his city meanwhile.
static const OnCommand<protocol::s2c::Scmd10051> Scmd10051Handler([](const auto& told) {
  const auto player = knownPlayer();
  if (!player) return;
  // Must be worked out before InitAcheivePoint overwrites the old points: 1200 held and 1180 told
  // gives -20, which the hint shows.
  const int change = num::toInt(double(told->b_AchievePoint) - player->GetAcheivePoint());
  showRedTip(text::format(LangMappingKeys::Pvp_LoseAcheiveHint(), {told->a_NickName, change}), 5);
  player->InitAcheivePoint(told->b_AchievePoint);
});

// Counts from the backup and not from the present points, so repeated calls during one battle do
// not add up: from 1000, a change of 15 and then of 20 gives 1015 and then 1020.
// InitBattleAcheivePoint must have taken the backup first.
void PlayerData::SetBattleAcheivePoint(int change) {
  InitAcheivePoint(changed(BattleBackupAcheivePoint, change));
}

void PlayerData::InitWAcheivePoint(int points) {
  WAcheivePoint = points;
  NeedUpdateWAcheivePointUI = true;
}

// Takes both backups together. SetWorldBattleAcheivePoint counts from them, so calling this in the
// middle of a battle would move its starting point.
void PlayerData::InitWorldBattleAcheivePoint() {
  WorldBattleBackupAcheivePoint = WAcheivePoint;
  WorldBattleBackupWarPoint = WarPoints;
}

// Both arguments are totals since the backup, so calling it again with a newer total replaces the
// earlier result. It uses the Init methods, which raise the HUD flags but no upload flags.
void PlayerData::SetWorldBattleAcheivePoint(int change, int warPoints) {
  InitWAcheivePoint(changed(WorldBattleBackupAcheivePoint, change));
  InitWarPoints(changed(WorldBattleBackupWarPoint, warPoints));
}

void PlayerData::InitWLevel(int rank) {
  WLevel = rank;
  NeedUpdateWLevelUI = true;
}

// Without an SnsGlobal the name is stored unconstrained. Setting BanName makes the next
// GetNickName search the new name for banned words.
void PlayerData::InitNickName(const std::string& name) {
  const SnsGlobal* const global = SnsGlobal::instance();
  NickName = global ? global->ConstrainPlayerName(name) : name;
  NeedUpdateNickNameUI = BanName = true;
}

void PlayerData::SetNickName(const std::string& name) {
  InitNickName(name);
  NeedUpdateNickName = true;
}

std::string PlayerData::GetNickName() {
  // The search runs once for each name that is set, because exchange lowers BanName as it reads
  // it. The test for an empty name comes first, so the flag stays up until there is a name to
  // search. The masked text replaces NickName, and the unmasked one is not kept.
  if (!NickName.empty() && std::exchange(BanName, false)) {
    NickName = Conf::BanConfManager::Instance()->GetBanStringEx(NickName, true);
  }
  return NickName;
}

void PlayerData::SetCastleStatus(bool status) {
  CastleStatus = status;
  NeedUpdateCastleStatus = true;
}

// A time of 1000 is stored as 940, and GetRealShieldTime adds the margin back to give 1000.
void PlayerData::InitShieldTime(int time) { ShieldEndTime = std::abs(time - cShieldMargin); }

// The flags go up before the save is asked for, so that a save which reads them at once finds the
// new time. A time of 0 is stored and saved too, but shows no tip.
void PlayerData::SetShieldTime(int time) {
  InitShieldTime(time);
  WaitUpdateShieldEndTimeUI = NeedUpdateShieldEndTime = true;
  SnsGameManager::instance()->NeedSaveMapData();
  if (time == 0) return;
  showTip(LangMappingKeys::IRT_CHK_SHIELD_WAIT());
}

void PlayerData::SetNatureTime(double time) {
  NatureUpdateTime = time;
  NeedUpdateNatureUpdateTime = true;
}

void PlayerData::SetTownCenterLevel(int level) {
  TownCenterLevel = level;
  NeedUpdateTownCenterLevel = true;
}

void PlayerData::InitArchLevel(int level) { SetArchLevel(level); }  // the server expects it back

void PlayerData::SetArchLevel(int level) {
  ArchLevel = level;
  NeedUpdateArchLevel = true;
}

void PlayerData::SetTutorial(int step) {
  // Drops steps that are repeated or lie behind, and so spares an upload: at step 5, both 5 and 3
  // are ignored and 6 is stored. A negative step passes whatever the present one is.
  if (step >= 0 && step <= Tutorial) return;
  Tutorial = step;
  NeedUpdateTutorial = true;
}

// SoldierLevel has SoliderTypeCount entries and is indexed by the id less AID_Footman. If the
// range of troops grows without the count, the build stops here and no level is written past the
// end of the array.
static_assert(PlayerData::SoliderTypeCount == lastTroop - firstTroop + 1);

// Gives a pointer into the vector, so that callers can change the level in place. It holds only
// until the vector is changed, for instance by InitMagicLevels.
static ArmyLevel* spellOf(std::vector<ArmyLevel>& levels, int id) {
  for (ArmyLevel& one : levels) {
    if (one.avatar_id == id) return &one;
  }
  return nullptr;
}

// Troops are read straight from their slot, and spells are searched for in magic_levels. The small
// castle is answered with 0 before either, so it does not count as unknown.
int PlayerData::GetSoldierLevel(int objectID) const {
  if (objectID == BID_SmallCastle) return 0;
  if (isTroop(objectID)) return SoldierLevel[objectID - AID_Footman];
  for (const ArmyLevel& one : magic_levels) {
    if (one.avatar_id == objectID) return one.level;
  }
  return -1;
}

// Ids that are not troops are ignored; the levels of spells come in through InitMagicLevels. A
// level above the table is cut: 12 becomes 10 when the highest row is 10. A troop without a table
// entry keeps the level as given.
void PlayerData::InitSoldierLevel(int objectID, int level) {
  if (!isTroop(objectID)) return;
  auto* const troops = Conf::AvatarConfManager::Instance();
  const auto id = QELObjectID(objectID);
  // The table has a row for each level; the last one leads no further.
  if (const auto row = troops->GetConf(id)) {
    level = std::min(level, row->upgradeData.highest());
  }
  SoldierLevel[objectID - AID_Footman] = level;
}

// Picks the place where the level is stored, a slot for a troop or an entry for a spell, and
// changes it there. The new level is returned. An id with neither gives -1 and raises no flag.
int PlayerData::AddSoldierLevel(int objectID, int change) {
  int* level = isTroop(objectID) ? &SoldierLevel[objectID - AID_Footman] : nullptr;
  if (ArmyLevel* const spell = spellOf(magic_levels, objectID)) level = &spell->level;
  if (!level) return -1;
  NeedUpdateSoldierLevel = true;
  return *level += change;
}

void PlayerData::SetSoldierLevel(int objectID, int level) {
  // The present level is the lower bound and the table's maximum is applied last. With level 5
  // held and a maximum of 8, asking for 3 keeps 5 and asking for 12 gives 8.
  const int held =
      std::min(std::max(level, GetSoldierLevel(objectID)), GetMaxSoldierLevel(objectID));
  int* stored = isTroop(objectID) ? &SoldierLevel[objectID - AID_Footman] : nullptr;
  if (ArmyLevel* const spell = spellOf(magic_levels, objectID)) stored = &spell->level;
  if (!stored) return;
  *stored = held;
  NeedUpdateSoldierLevel = true;
}

// Ids that are neither spells nor in the range from firstTroop to AID_End get 0, not the -1 of
// GetSoldierLevel.
int PlayerData::GetMaxSoldierLevel(int objectID) const {
  const auto id = QELObjectID(objectID);
  if (isSpell(objectID)) return Conf::MagicConfManager::Instance()->GetMaxLevel(id);
  if (objectID >= firstTroop && objectID < AID_End) {
    return Conf::AvatarConfManager::Instance()->GetMaxLevel(id);
  }
  return 0;
}

// A known hero keeps its object, so pointers held elsewhere stay valid and show the new stars. A
// new one is stored as passed and shared with the caller.
void PlayerData::AddHero(const std::shared_ptr<HeroData>& hero) {
  if (const auto* const known = heroDict.find(QELObjectID(hero->objectID))) {
    (*known)->star = hero->star;
  } else {
    heroDict[QELObjectID(hero->objectID)] = hero;
  }
  const PlayerManager* const players = PlayerManager::instance();
  // Links the hero to the manager's Player. While no manager is awake the link is left out, and
  // SetHeroRelationships can make it later.
  if (players && players->Player) relate(*players->Player, *hero);
}

void PlayerData::AddHero(const std::string& json) {
  auto* const reflector = VqJson::JsonDataReflector::Instance();
  const auto hero = reflector->getCustomObjectFromJsonData<HeroData>(ZVSnsProxy::jsonDecode(json));
  // A hero that is already known is left as it is, stars included, which differs from the overload
  // that takes an object. A null result from the reflector is dropped.
  if (hero && !heroDict.contains(QELObjectID(hero->objectID))) AddHero(hero);
}

std::shared_ptr<HeroData> PlayerData::GetHeroData(int objectID) const {
  const auto* const hero = heroDict.find(QELObjectID(objectID));
  return hero ? *hero : nullptr;
}

// Serves the equipment, the bag and the smithing list alike. Empty entries are skipped, and the
// first match wins.
template <class T>
static std::shared_ptr<T> byGuid(const std::vector<std::shared_ptr<T>>& list,
                                 const std::string& guid) {
  for (const std::shared_ptr<T>& one : list) {
    if (one && one->item_guid == guid) return one;
  }
  return nullptr;
}

// The guid is that of a piece of equipment, and the result is the hero who wears it. Each hero in
// heroDict must have an equipment_list, as it is dereferenced without a test.
std::shared_ptr<HeroData> PlayerData::GetHeroData(const std::string& guid) const {
  for (const auto& [id, hero] : heroDict) {
    if (byGuid(*hero->equipment_list, guid)) return hero;
  }
  return nullptr;
}

std::shared_ptr<Inv::Item> PlayerData::GetItemData(const std::string& guid) const {
  return itemData ? byGuid(itemData->items, guid) : nullptr;
}

std::shared_ptr<Inv::SmithData> PlayerData::GetSmithData(const std::string& guid) const {
  return smithing_item_list ? byGuid(*smithing_item_list, guid) : nullptr;
}

// The first list is adopted and shared with the caller; later ones are merged into it entry by
// entry. Entries that a later list lacks are not removed.
void PlayerData::SyncSmithingItemList(const std::shared_ptr<SmithList>& list) {
  if (!list) return;
  if (!smithing_item_list) {
    smithing_item_list = list;
    return;
  }
  // Goes through a copy because the argument may be the very list that was adopted before.
  // SyncSmithingItem can append to that list, which would invalidate the iterators of the loop.
  for (const auto& entry : SmithList(*list)) SyncSmithingItem(entry);
}

void PlayerData::SyncSmithingItem(const std::shared_ptr<Inv::SmithData>& entry) {
  if (!smithing_item_list) smithing_item_list = std::make_shared<SmithList>();
  if (const auto held = byGuid(*smithing_item_list, entry->item_guid)) {
    // Copies into the object already held, so whoever points to it sees the new values. The entry
    // must not be null, since its guid is read first.
    held->CopyProperties(*entry);
  } else {
    smithing_item_list->push_back(entry);
  }
}

void PlayerData::SetDataWeekRelationships() {
  SetItemRelationships();
  SetHeroRelationships();
}

// Gives the items of getItems this record as the place to look up smithing data and heroes. The
// items in itemData are not touched here.
void PlayerData::SetItemRelationships() {
  if (!getItems) return;
  for (const std::shared_ptr<Inv::Item>& item : getItems->items) {
    if (!item) continue;
    item->SetISmithData(shared_from_this());
    item->SetIHeroData(shared_from_this());
  }
}

void PlayerData::SetHeroRelationships() {
  for (const auto& [id, hero] : heroDict) relate(*this, *hero);
}

const std::shared_ptr<QuvData::FollowHeroDecorator>& PlayerData::FollowDataAdapter() {
  if (!mDctFollowData) {
    mDctFollowData = std::make_shared<QuvData::FollowHeroDecorator>(shared_from_this());
  }
  return mDctFollowData;
}

std::shared_ptr<std::vector<std::shared_ptr<QuvData::FollowHeroData>>> PlayerData::FollowHeroes()
    const {
  return player_extra ? player_extra->follow_hero_list : nullptr;
}

// The table gives percent, so an attackValue of 120 becomes 1.2. Without the hero, the skill or
// its rows the factor is 1, which leaves the yield as it is.
float PlayerData::HeroProduction() const {
  const auto hero = GetHeroData(HID_Crassus);
  const auto skill = hero ? Conf::HeroSkillConfManager::Instance()->production : nullptr;
  if (!skill || skill->upgradeData.empty()) return 1;
  return float(skill->upgradeData.level(hero->SkillLevel())->attackValue) / 100;
}

void PlayerData::SetInHeroDungeon(bool inside) {
  for (const auto& [id, hero] : heroDict) hero->InHeroDungeon(inside);
}

bool PlayerData::HasAnyHeroExistExtraSlot() const {
  for (const auto& [id, hero] : heroDict) {
    if (hero->extra_slot > 0) return true;
  }
  return false;
}

// Does nothing unless there is a camera with a build scene. The cast leaves out objects that are
// not a DefensePost.
void PlayerData::CheckDefensePostHero() {
  const Ref<QELCamera> camera = QELCamera::instance();
  if (!camera || !camera->buildSceneManager()) return;
  for (const Ref<QELObject>& object : camera->buildSceneManager()->GetBuilding(BID_DefensePost)) {
    if (auto* post = dynamic_cast<DefensePost*>(object.get())) post->CheckDefensePostHero();
  }
}

void PlayerData::SetHeroExtraHp(int hitPoints) {
  // An unchanged value returns here, so it does not cause an upload.
  if (hitPoints == HeroExtraHp) return;
  HeroExtraHp = hitPoints;
  NeedUpdateHeroExtraHp = true;
}

// Notes a hero once, with an end 100 after the server's present time: at 5000 it is 5100. Adding
// the same hero again does not extend the end, and entries are not removed here.
void PlayerData::AddPDName(int heroID) {
  if (GetNameData(heroID)) return;
  const int end = serverNow() + 100;
  pdNames.push_back(std::make_shared<PDNameData>(PDNameData{heroID, end}));
}

std::shared_ptr<PDNameData> PlayerData::GetNameData(int heroID) const {
  for (const std::shared_ptr<PDNameData>& one : pdNames) {
    if (one->hero_id == heroID) return one;
  }
  return nullptr;
}
