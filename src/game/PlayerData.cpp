/*
 * Describes the record of one player and creates the objects it cannot be without. The same type
 * serves for the player himself and for his opponent, since PlayerManager holds one of each.
 * Besides the account, the heroes, the items and the resources, the record carries a long row of
 * NeedUpdate flags, most of which name one value that can change. Many values have a second flag
 * ending in UI, so the data side and the display can be told apart.
 */
#include "game/PlayerData.h"

#include "alliance/GuildInfoData.h"
#include "game/PlayerCastleArmy.h"
#include "modes/ChallengeInfo.h"

DESCRIBE(PDNameData) { FIELDS(hero_id, endtime); }

// Records the result of one level as its stars and loot, with gold and oil kept as separate
// amounts.
DESCRIBE(SingleRecord) { FIELDS(Level, Star, LootGold, LootOil); }

// The parents are the three interfaces in the order in which the header derives from them. The
// flags do not follow one pattern, so look up the exact name before using one. Gem has
// NeedUpdateGem and NeedUpdateGemUI; gold, food and iron have a MaxUI flag with no plain Max flag
// beside it; NeedUpdateWLevelUI stands alone; and the shield's display flag starts with
// WaitUpdate. Spellings such as NeedUpdateAcheivePoint and NeedUpdatePlayerAvataTitle are the
// members' real names.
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

// Reinforcements, guild and challenge data exist from the start, so code that gets a fresh
// PlayerData can use these three without a null check. Each record gets its own: the two records
// that PlayerManager creates have six such objects between them. make_shared needs the complete
// types, so the constructor has to stand where their three headers are included. Other members
// keep whatever their own declarations give them, so this promise does not extend to them.
PlayerData::PlayerData()
    : reinforcements(std::make_shared<PlayerCastleArmy>()),
      GuildInfo(std::make_shared<GuildInfoData>()),
      pvpInfo(std::make_shared<ChallengeInfo>()) {}

void PlayerData::InitGem(int /*count*/) { NOT_BUILT(); }

void PlayerData::AddGem(int /*change*/) { NOT_BUILT(); }

void PlayerData::SetCheckGem() { NOT_BUILT(); }

void PlayerData::InitGold(int /*count*/) { NOT_BUILT(); }

void PlayerData::AddGold(int /*change*/) { NOT_BUILT(); }

void PlayerData::SetGold(int /*count*/) { NOT_BUILT(); }

void PlayerData::InitFood(int /*count*/) { NOT_BUILT(); }

void PlayerData::AddFood(int /*change*/) { NOT_BUILT(); }

void PlayerData::SetFood(int /*count*/) { NOT_BUILT(); }

void PlayerData::InitIron(int /*count*/) { NOT_BUILT(); }

void PlayerData::AddIron(int /*change*/) { NOT_BUILT(); }

void PlayerData::SetIron(int /*count*/) { NOT_BUILT(); }

void PlayerData::InitGoldMax(int /*capacity*/) { NOT_BUILT(); }

void PlayerData::AddGoldMax(int /*change*/) { NOT_BUILT(); }

void PlayerData::InitFoodMax(int /*capacity*/) { NOT_BUILT(); }

void PlayerData::AddFoodMax(int /*change*/) { NOT_BUILT(); }

void PlayerData::InitIronMax(int /*capacity*/) { NOT_BUILT(); }

void PlayerData::AddIronMax(int /*change*/) { NOT_BUILT(); }

void PlayerData::AddVaultCapacity(int /*change*/) { NOT_BUILT(); }

void PlayerData::SetVaultCapacity(int /*gold*/) { NOT_BUILT(); }

void PlayerData::InitWarPoints(int /*points*/) { NOT_BUILT(); }

void PlayerData::AddWarPoints(int /*change*/) { NOT_BUILT(); }

void PlayerData::SetWarPoints(int /*points*/) { NOT_BUILT(); }

void PlayerData::AddArenaCoin(int /*change*/) { NOT_BUILT(); }

int PlayerData::MaxPetCoin() const { NOT_BUILT(); }

void PlayerData::SyncServerData(const ServerResData& /*res*/) { NOT_BUILT(); }

void PlayerData::SyncCheckServerData(const ServerResData& /*res*/) { NOT_BUILT(); }

void PlayerData::ChangeResByServerData(const ServerResData& /*res*/) { NOT_BUILT(); }

void PlayerData::InitExp(int /*exp*/) { NOT_BUILT(); }

void PlayerData::InitLevel() { NOT_BUILT(); }

void PlayerData::AddExp(int /*change*/) { NOT_BUILT(); }

void PlayerData::UpdateExp() { NOT_BUILT(); }

void PlayerData::InitAcheivePoint(int /*points*/) { NOT_BUILT(); }

void PlayerData::SetBattleAcheivePoint(int /*change*/) { NOT_BUILT(); }

void PlayerData::InitWAcheivePoint(int /*points*/) { NOT_BUILT(); }

void PlayerData::InitWorldBattleAcheivePoint() { NOT_BUILT(); }

void PlayerData::SetWorldBattleAcheivePoint(int /*change*/, int /*warPoints*/) { NOT_BUILT(); }

void PlayerData::InitWLevel(int /*rank*/) { NOT_BUILT(); }

void PlayerData::InitNickName(const std::string& /*name*/) { NOT_BUILT(); }

void PlayerData::SetNickName(const std::string& /*name*/) { NOT_BUILT(); }

std::string PlayerData::GetNickName() { NOT_BUILT(); }

void PlayerData::SetCastleStatus(bool /*status*/) { NOT_BUILT(); }

void PlayerData::InitShieldTime(int /*time*/) { NOT_BUILT(); }

void PlayerData::SetShieldTime(int /*time*/) { NOT_BUILT(); }

void PlayerData::SetNatureTime(double /*time*/) { NOT_BUILT(); }

void PlayerData::SetTownCenterLevel(int /*level*/) { NOT_BUILT(); }

void PlayerData::InitArchLevel(int /*level*/) { NOT_BUILT(); }

void PlayerData::SetArchLevel(int /*level*/) { NOT_BUILT(); }

void PlayerData::SetTutorial(int /*step*/) { NOT_BUILT(); }

int PlayerData::GetSoldierLevel(int /*objectID*/) const { NOT_BUILT(); }

void PlayerData::InitSoldierLevel(int /*objectID*/, int /*level*/) { NOT_BUILT(); }

int PlayerData::AddSoldierLevel(int /*objectID*/, int /*change*/) { NOT_BUILT(); }

void PlayerData::SetSoldierLevel(int /*objectID*/, int /*level*/) { NOT_BUILT(); }

int PlayerData::GetMaxSoldierLevel(int /*objectID*/) const { NOT_BUILT(); }

void PlayerData::AddHero(const std::shared_ptr<HeroData>& /*hero*/) { NOT_BUILT(); }

void PlayerData::AddHero(const std::string& /*json*/) { NOT_BUILT(); }

std::shared_ptr<HeroData> PlayerData::GetHeroData(int /*objectID*/) const { NOT_BUILT(); }

std::shared_ptr<HeroData> PlayerData::GetHeroData(const std::string& /*guid*/) const {
  NOT_BUILT();
}

std::shared_ptr<Inv::Item> PlayerData::GetItemData(const std::string& /*guid*/) const {
  NOT_BUILT();
}

std::shared_ptr<Inv::SmithData> PlayerData::GetSmithData(const std::string& /*guid*/) const {
  NOT_BUILT();
}

void PlayerData::SyncSmithingItemList(const std::shared_ptr<SmithList>& /*list*/) { NOT_BUILT(); }

void PlayerData::SyncSmithingItem(const std::shared_ptr<Inv::SmithData>& /*entry*/) { NOT_BUILT(); }

void PlayerData::SetDataWeekRelationships() { NOT_BUILT(); }

void PlayerData::SetItemRelationships() { NOT_BUILT(); }

void PlayerData::SetHeroRelationships() { NOT_BUILT(); }

const std::shared_ptr<QuvData::FollowHeroDecorator>& PlayerData::FollowDataAdapter() {
  NOT_BUILT();
}

std::shared_ptr<std::vector<std::shared_ptr<QuvData::FollowHeroData>>> PlayerData::FollowHeroes()
    const {
  NOT_BUILT();
}

float PlayerData::HeroProduction() const { NOT_BUILT(); }

void PlayerData::SetInHeroDungeon(bool /*inside*/) { NOT_BUILT(); }

bool PlayerData::HasAnyHeroExistExtraSlot() const { NOT_BUILT(); }

void PlayerData::CheckDefensePostHero() { NOT_BUILT(); }

void PlayerData::SetHeroExtraHp(int /*hitPoints*/) { NOT_BUILT(); }

void PlayerData::AddPDName(int /*heroID*/) { NOT_BUILT(); }

std::shared_ptr<PDNameData> PlayerData::GetNameData(int /*heroID*/) const { NOT_BUILT(); }
