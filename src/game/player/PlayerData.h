// All that the client knows of one player: account, resources, levels, heroes, alliance. There are
// two such records, the local player's and that of whoever is attacked or visited.
//
// Init takes a value that the server has told. Add and Set are the player's own doing and raise an
// upload flag; the upload sends the value and lowers the flag. Flags that end in UI ask the HUD to
// show the value anew.
#pragma once

#include "battle/units/ArmyData.h"
#include "core/json/JsonValue.h"
#include "game/player/IFindItemData.h"

enum QELObjectID : int;
struct BagItemData;
struct ChallengeInfo;
struct GuildInfoData;
struct LieMingData;
struct PlayerCastleArmy;
struct SearchOpponentV2;
struct ServerResData;
struct VipData;
namespace Conf {
struct AccelerateData;
}
namespace QuvData {
class FollowHeroDecorator;
struct FollowHeroData;
struct PlayerDataExtra;
}  // namespace QuvData

struct PDNameData {
  int hero_id = 0;
  int endtime = 0;  // server time
  DESCRIBED(PDNameData)
};

struct SingleRecord {  // of a level against the computer
  int Level = 0, Star = 0;
  int LootGold = 0, LootOil = 0;
  DESCRIBED(SingleRecord)
};

struct PlayerData : IFindItemData,
                    IFindSmithData,
                    IFindHeroData,
                    std::enable_shared_from_this<PlayerData> {
  using SmithList = std::vector<std::shared_ptr<Inv::SmithData>>;

  static constexpr int SoliderTypeCount = 15;  // kinds of troops, whose ids begin at AID_Footman

  // Account and server.
  std::string DT_ID;   // of the login from this device
  std::string SNS_ID;  // of the channel's login
  std::string GUID;    // of the account; "-1" for none
  int SITE_ID = 0;
  int SERVER_ID = 0;
  std::string SERVER_NAME;
  std::string USER_NAME, B_Email;  // bound to the account
  int open_datetime = 0;           // of the server, seconds since 1970
  std::string roleName;
  int avatar = 0, avatar_frame = 0, avatar_title = 0;
  std::string str_avatar_title;
  int is_name_changed = 0;

  // Items, heroes, troops.
  std::shared_ptr<BagItemData> getItems;  // as the login told
  std::shared_ptr<BagItemData> itemData;
  std::shared_ptr<SmithList> smithing_item_list;
  std::shared_ptr<QuvData::PlayerDataExtra> player_extra;
  Dictionary<QELObjectID, std::shared_ptr<HeroData>> heroDict;
  std::vector<std::shared_ptr<ArmyData>> armyList;
  std::shared_ptr<PlayerCastleArmy> reinforcements;  // in the alliance castle; never none
  std::vector<std::shared_ptr<LieMingData>> ListLieMings;

  // The base.
  std::shared_ptr<JsonMap> BuildData;             // layout, in the local format
  std::vector<int> deleteBuildingList;            // removed since the last upload, by unique id
  std::shared_ptr<Conf::AccelerateData> accData;  // of all collectors, a reward of the alliance
  int hut_price = -1;                             // of the next builder's hut; -1: not known
  int pet_coin = 0;

  // Alliance, battles and modes.
  std::shared_ptr<GuildInfoData> GuildInfo;  // never none
  int EmpireChallengeCount = std::numeric_limits<int>::max();
  int EmpireChallengeStars = 0;
  int EmpireChallengeCooldown = 86400;     // seconds
  int EmpireChallengeUpdateTimestamp = 0;  // server time
  std::shared_ptr<SearchOpponentV2> SerOpponentV2;
  std::shared_ptr<VipData> vip;
  std::shared_ptr<ChallengeInfo> pvpInfo;  // never none
  Array<SingleRecord> SingleRecords = Array<SingleRecord>(50);
  Array<std::string> RecentBattle = Array<std::string>(20);
  int FreeHorn = -1, FreeRecruitNumber = -1, FreeAskNumber = -1;  // messages left; -1: not known
  int OnlineStatus = 0, WorkNum = 0;

  // Of an opponent.
  int groupId = 0;  // from 101 on the computer's
  int productGold = 0, productOil = 0;
  std::shared_ptr<ServerResData> robRatio;  // percent of gold and oil that can be robbed

  float ExpBK = 0;      // gained, and not yet shown by the HUD
  bool BanName = true;  // the name is still to be searched for banned words

  bool NeedUpdateNickName = false, NeedUpdateNickNameUI = false;
  bool NeedUpdateGem = false, NeedUpdateGemUI = false;
  bool NeedUpdateGold = false, NeedUpdateGoldUI = false, NeedUpdateGoldMaxUI = false;
  bool NeedUpdateFood = false, NeedUpdateFoodUI = false, NeedUpdateFoodMaxUI = false;
  bool NeedUpdateIron = false, NeedUpdateIronUI = false, NeedUpdateIronMaxUI = false;
  bool NeedUpdateExp = false, NeedUpdateExpUI = false;
  bool NeedUpdateAcheivePoint = false, NeedUpdateAcheivePointUI = false;
  bool NeedUpdateWAcheivePoint = false, NeedUpdateWAcheivePointUI = false;
  bool NeedUpdateCastleStatus = false;
  bool NeedUpdateSoldierLevel = false;  // also of spells
  bool NeedUpdateTownCenterLevel = false;
  bool NeedUpdateShieldEndTime = false, WaitUpdateShieldEndTimeUI = false;
  bool NeedUpdateNatureUpdateTime = false;
  bool NeedUpdateTutorial = false;
  bool NeedUpdateVaultCapacity = false;
  bool NeedUpdateWarPoints = false, NeedUpdateWarPointsUI = false;
  bool NeedUpdateArchLevel = false;
  bool NeedUpdateWLevelUI = false;
  bool NeedUpdateArenaCoin = false;
  bool NeedUpdateHeroExtraHp = false;
  bool NeedUpdatePlayerAvatarIcon = false, NeedUpdatePlayerAvatarFrame = false,
       NeedUpdatePlayerAvataTitle = false;

  PlayerData();

  // Digest of the bound account's password. Scripts, logs and stores never see it.
  const std::string& PASSWORD() const { return PASSWORD_; }
  void PASSWORD(const std::string& digest) { PASSWORD_ = digest; }

  // Gems. What is spent is kept apart until the server has confirmed it.
  void InitGem(int count);
  int GetGem() const { return Gem - AddGem_; }
  int GetCheckGem() const { return Gem; }
  int GetAddGem() const { return AddGem_; }
  void ClearAddGem() { AddGem_ = 0; }
  void AddGem(int change);  // only spending counts
  void SetCheckGem();

  // Resources do not fall below 0. Old: what the HUD still has to count up from.
  void InitGold(int count);
  void AddGold(int change);
  void SetGold(int count);
  int GetGold() const { return Gold; }
  int GetOldGold() const { return GoldBK; }
  void ClearOldGold() { GoldBK = 0; }
  void InitFood(int count);
  void AddFood(int change);
  void SetFood(int count);
  int GetFood() const { return Food; }
  void ClearOldFood() { FoodBK = 0; }
  void InitIron(int count);
  void AddIron(int change);
  void SetIron(int count);
  int GetIron() const { return Iron; }
  void ClearOldIron() { IronBK = 0; }
  void InitGoldMax(int capacity);
  int GetGoldMax() const { return GoldMax; }
  void InitFoodMax(int capacity);
  int GetFoodMax() const { return FoodMax; }
  void InitIronMax(int capacity);
  int GetIronMax() const { return IronMax; }
  void InitVaultCapacity(int gold) { VaultCapacity = gold; }  // never more than there is
  void AddVaultCapacity(int change);
  void SetVaultCapacity(int gold);
  int GetVaultCapacity() const { return VaultCapacity; }
  void InitWarPoints(int points);
  void AddWarPoints(int change);
  void SetWarPoints(int points);
  int GetWarPoints() const { return WarPoints; }
  void InitArenaCoin(int count) { ArenaCoin = count; }
  void AddArenaCoin(int change);
  int GetArenaCoin() const { return ArenaCoin; }
  void InitPetCoin(int count) { pet_coin = count; }
  int MaxPetCoin() const;
  void SetChangeToGem(int price) { ChangeToRes = price; }  // in gems, worked out last

  // Amounts below 0 were not told and are left out.
  void SyncServerData(const ServerResData& res);
  void SyncCheckServerData(const ServerResData& res);  // up to the capacities
  void ChangeResByServerData(const ServerResData& res);

  // Experience and points.
  void InitExp(int exp);  // leaves the level to InitLevel
  void InitLevel();
  void AddExp(int change);
  void UpdateExp();  // from the defences of the active scene
  int GetExp() const { return Exp; }
  int GetLevel() const { return Level; }
  void InitAcheivePoint(int points);
  int GetAcheivePoint() const { return AcheivePoint; }
  void InitBattleAcheivePoint() { BattleBackupAcheivePoint = AcheivePoint; }
  void SetBattleAcheivePoint(int change);  // since the battle began
  void InitWAcheivePoint(int points);
  int GetWAcheivePoint() const { return WAcheivePoint; }
  void InitWorldBattleAcheivePoint();
  void SetWorldBattleAcheivePoint(int change, int warPoints);  // both since the battle began
  void InitWLevel(int rank);
  int GetWLevel() const { return WLevel; }  // below 0 without a rank

  void InitNickName(const std::string& name);
  void SetNickName(const std::string& name);
  std::string GetNickName();  // with banned words masked
  bool GetCastleStatus() const { return CastleStatus; }
  // A shield is told to end a minute early. Where none is left, that is 60, not 0: only a time after
  // the server's tells that there is one.
  static constexpr int cShieldMargin = 60;
  void InitShieldTime(int time);
  void SetShieldTime(int time);  // uploads at once
  int GetShieldTime() const { return ShieldEndTime; }
  int GetRealShieldTime() const { return ShieldEndTime + cShieldMargin; }
  void InitNatureTime(double time) { NatureUpdateTime = time; }
  void SetNatureTime(double time);
  double GetNatureTime() const { return NatureUpdateTime; }
  void InitTownCenterLevel(int level) { TownCenterLevel = level; }
  void SetTownCenterLevel(int level);
  int GetTownCenterLevel() const { return TownCenterLevel; }
  void InitArchLevel(int level);
  void SetArchLevel(int level);
  int GetArchLevel() const { return ArchLevel; }
  void InitTutorial(int step) { Tutorial = step; }
  void SetTutorial(int step);                   // never back, except below 0
  int GetTutorial() const { return Tutorial; }  // below 0 once it is over
  int UnlockWorldWarLevel() const { return UnlockWorldLevel; }
  void UnlockWorldWarLevel(int townLevel) { UnlockWorldLevel = townLevel; }

  // Levels of troops and spells by object id; -1 for others.
  int GetSoldierLevel(int objectID) const;
  void InitSoldierLevel(int objectID, int level);
  int AddSoldierLevel(int objectID, int change);
  void SetSoldierLevel(int objectID, int level);  // never down
  int GetMaxSoldierLevel(int objectID) const;
  void InitMagicLevels(std::vector<ArmyLevel> levels) { magic_levels = std::move(levels); }
  const std::vector<ArmyLevel>& MagicLevels() const { return magic_levels; }

  // Heroes and items. None when there is no such one.
  void AddHero(const std::shared_ptr<HeroData>& hero);  // only the stars of one that is known
  void AddHero(const std::string& json);
  std::shared_ptr<HeroData> GetHeroData(int objectID) const;
  std::shared_ptr<HeroData> GetHeroData(const std::string& guid) const override;
  std::shared_ptr<Inv::Item> GetItemData(const std::string& guid) const override;
  std::shared_ptr<Inv::SmithData> GetSmithData(const std::string& guid) const override;
  void SyncSmithingItemList(const std::shared_ptr<SmithList>& list);
  void SyncSmithingItem(const std::shared_ptr<Inv::SmithData>& entry);
  void SetDataWeekRelationships();  // both that follow
  void SetItemRelationships();
  void SetHeroRelationships();
  const std::shared_ptr<QuvData::FollowHeroDecorator>& FollowDataAdapter();
  float HeroProduction() const;  // by which a hero raises what collectors yield
  void SetInHeroDungeon(bool inside);
  bool HasAnyHeroExistExtraSlot() const;
  void CheckDefensePostHero();
  void InitHeroExtraHp(int hitPoints) { HeroExtraHp = hitPoints; }
  void SetHeroExtraHp(int hitPoints);
  int GetHeroExtraHp() const { return HeroExtraHp; }
  std::shared_ptr<PDNameData> GetNameData(int heroID) const;

  // Nothing calls these.
  int GetOldFood() const { return FoodBK; }
  int GetOldIron() const { return IronBK; }
  void AddGoldMax(int change);
  void AddFoodMax(int change);
  void AddIronMax(int change);
  int GetChangeToGem() const { return ChangeToRes; }  // the price in gems worked out last
  float GetExpRatio() const { return ExpRatio; }      // of the level that is reached
  void InitBattleOrginAcheivePoint() { BattleOrginAcheivePoint = AcheivePoint; }
  int GetBattleOrginAcheivePoint() const { return BattleOrginAcheivePoint; }
  void InitCastleStatus(bool status) { CastleStatus = status; }
  void SetCastleStatus(bool status);
  std::shared_ptr<std::vector<std::shared_ptr<QuvData::FollowHeroData>>> FollowHeroes() const;
  void AddPDName(int heroID);

 private:
  std::vector<std::shared_ptr<PDNameData>> pdNames;
  std::shared_ptr<QuvData::FollowHeroDecorator> mDctFollowData;
  std::string PASSWORD_;
  std::string NickName;
  int Gem = 0;      // confirmed
  int AddGem_ = 0;  // spent since
  int Gold = 0, Food = 0, Iron = 0;
  int GoldBK = 0, FoodBK = 0, IronBK = 0;
  int GoldMax = 0, FoodMax = 0, IronMax = 0;
  int VaultCapacity = 0;
  int WarPoints = 0;
  int ArenaCoin = 0;
  int ArchLevel = 0;
  int WLevel = 0;
  int ChangeToRes = 0;
  int Exp = 0;
  int Level = 0;
  float ExpRatio = 0;
  int AcheivePoint = 0, WAcheivePoint = 0;
  int BattleOrginAcheivePoint = 0, BattleBackupAcheivePoint = 0;
  int WorldBattleBackupAcheivePoint = 0, WorldBattleBackupWarPoint = 0;
  bool CastleStatus = false;
  Array<int> SoldierLevel = Array<int>(SoliderTypeCount);
  std::vector<ArmyLevel> magic_levels;
  int TownCenterLevel = 0;
  int ShieldEndTime = -1;  // cShieldMargin before the real end
  double NatureUpdateTime = 0;
  int Tutorial = 0;
  int UnlockWorldLevel = 0;
  int HeroExtraHp = 0;
  DESCRIBED(PlayerData)
};
