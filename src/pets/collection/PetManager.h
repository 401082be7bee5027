// All that the player's pets are and do outside a battle: who he has, how they grow, their dungeon,
// the lucky draw, battles of pets and raids. The windows ask it and let it send their requests; it
// takes over each reply before it calls them back.
#pragma once

#include "core/json/JsonValue.h"
#include "core/patterns/Singleton.h"

// Declarations are enough here because the class handles these types through pointers, references
// and templates such as shared pointers. A source file that reaches into one of them must include
// its full header.
class ZVSnsEvent;
struct ObjectData;

namespace Conf {
struct NewshopBuyItem_ServerNewShopData;
struct PetDungeonConf;
}  // namespace Conf

namespace Inv {
struct Item;
struct ResItem;
}  // namespace Inv

namespace QelPet {
class PandoraBuySingleEvent;
class PetRaidBattleBaseEvent;
class SendPetRaidGetUnionLeaderboardEvent;
class UIQelPet;
struct DefensePet;
struct EquipHeroPetEvent_ServerData;
struct EquipPet;
struct PandoraBuySingleEvent_ServerData;
struct PetChallengeData;
struct PetCultivateData;
struct PetData;
struct PetDungeonData;
struct PetItem;
struct PetItemConf;
struct PetPvpStatusData;
struct PetSingleMapOpenStatus;
struct PetSoul;
struct PetTowerData;
struct PlayerPetData;
struct PlayerPetPvpData;
struct SendBuyPvpEnergyEvent_ServerData;
struct SendClearPvpCdEvent_ServerData;
struct SendPetPvpResultEvent_ServerData;
struct SendQueryResultEvent_ServerData;
struct ServerPetRaidGiftData;
struct ServerPetRaidLeaderboardData;
struct ServerPetRaidModel;
struct SetSingleDungeonData;
struct SinglePetDungeonData;
}  // namespace QelPet

namespace QelPet {

// None is the state before a mode is entered and after ForgetPlayer(). GetMaxPets() has a line-up
// size for Pvp, Champion, CrossChampion and Raid and answers 0 for the others, Dungeon included.
enum class EBattleSk : int {
  Unknow = -10,
  None = 0,
  Dungeon = 10,
  Pvp = 20,
  Champion = 30,
  CrossChampion = 40,
  Raid = 50
};

// Steps of the tutorial for pets.
enum class PetManager_TutSk : int {
  // Has a slot of its own at index 0 of TutVals(), so the first real step sits at index 1.
  None = 0,
  Entrance = 1,
  Pick = 2,
  MoveControl = 3,
  BattleSkill = 4,
  CompoundPet = 5,
  // The number of slots and not a step: TutVals() is resized to 6, so valid indexes run from 0 to
  // 5, and All must not be passed to GetTutVal() or SetTutVal(). A new step goes before it and
  // raises it by one. The other numbers must stay, since stored values are found by index.
  All = 6
};

// With so many evolved pets, the heroes may have so many main skills.
struct PetManager_MainSkillConf {
  // The least number of pets with an evolution above 0 that opens this row.
  int moqi_num = 0;
  // Skills allowed once the row is open; among open rows the highest number counts.
  int skill_num = 0;
  DESCRIBED(PetManager_MainSkillConf)
};

// Holds shared state for its methods, which are spread over several source files. Many look-ups
// are not const because they create what is lacking on first use: an empty side, the legacy pet,
// the tutorial values or the decoded skill table.
class PetManager : public Gof::Singleton<PetManager> {
 public:
  using TutSk = PetManager_TutSk;
  using MainSkillConf = PetManager_MainSkillConf;
  using Pet = std::shared_ptr<PetItem>;
  using Pets = std::vector<Pet>;
  using BattlePetList = std::vector<std::shared_ptr<PetData>>;
  using Items = std::vector<std::shared_ptr<Inv::Item>>;
  using RequestDlg = Delegate<void(const std::shared_ptr<ZVSnsEvent>& request)>;
  // Gives the caller the typed reply, where RequestDlg gives him the request object.
  template <class T>
  using ReplyDlg = Delegate<void(const std::shared_ptr<T>& reply)>;

  // Config field that switches pets on with a value of 1 or more.
  static constexpr const char* cPetKey = "HasPetSystem";
  // Config field with the lowest town center level at which pets are open.
  static constexpr const char* cPetTownLvKey = "PetTownLvLimit";
  // Settings key for the list of tutorial values, stored as integers in the order of TutSk.
  static constexpr const char* cTutKey = "pet_tuts";
  static constexpr const char* cPetRoleKey = ",pet";
  static constexpr const char* cPetAtlasName = "pets/atlaspets";
  // Config field whose cell holds a JSON list of MainSkillConf rows.
  static constexpr const char* cMainSkillKey = "PetMainSkillConf";
  static constexpr int PetRaidBossHpSteps = 20;  // of the bar that shows them

  PetManager();
  static bool IsRelease();  // the town is high enough, and the feature on
  static std::string PetKeys() { return cPetRoleKey; }
  // Touches only the manager's own pointers and flags and sends nothing.
  void ForgetPlayer();  // before somebody else signs in

  // The pets of one side. In a replay, the player is who attacked then.
  std::shared_ptr<PlayerPetData> GetPlayerPetData();
  // Never null: an opponent who is not there yet is created empty. Even a mere look-up for the
  // other side does this, after which GetOppoPetData() is no longer null.
  std::shared_ptr<PlayerPetData> RuntimePlayerPetData(bool isPlayer);
  // Use this one to find out whether there is an opponent, because asking doesn't create him. For
  // the player it is never null.
  std::shared_ptr<PlayerPetData> GetRuntimePetData(bool isPlayer);  // may be none
  // The reference follows the member and reads null after ClearBattleRoleVarPetData(). Copy the
  // pointer to keep the data.
  const std::shared_ptr<PlayerPetData>& GetOppoPetData() const { return mOppo; }
  bool IsReplayScene() const;
  void ClearBattleRoleVarPetData();

  // The list belongs to the side's PlayerPetData and the raw pointer doesn't keep it alive, so ask
  // again after a reply or a change of scene and don't store it.
  const Pets* PlayerPetItems();  // none when there is no such list
  const std::vector<std::shared_ptr<PetSoul>>* PlayerPetSouls();
  Pet GetPetItem(const std::string& petId, bool isPlayer = true);
  std::shared_ptr<PetSoul> GetSoulByCode(const std::string& itemCode, bool isPlayer = true);
  std::vector<std::shared_ptr<PetSoul>> GetSoulsBySk(int soulKind);  // a PetSoulConf::SoulSk
  std::vector<std::shared_ptr<PetSoul>> GetMoshenSouls();
  std::shared_ptr<PetSoul> GetMannaSoul();
  std::vector<std::shared_ptr<PetSoul>> GetSoulsByFillType(int fillType);
  Pet GetPetItemByHero(bool isPlayer, int heroId);
  std::shared_ptr<EquipPet> GetEquipPetByHero(int heroId);
  std::shared_ptr<EquipPet> GetEquipPetByPet(const std::string& petId);
  std::shared_ptr<DefensePet> GetDefensePetByPet(const std::string& petId, bool isPlayer);
  std::shared_ptr<DefensePet> GetDefensePetByBuildId(int buildId, bool isPlayer = true);
  // The text may be the item code of a soul or the guid of another item.
  std::shared_ptr<Inv::Item> FindItemByGuid(const std::string& text);
  // Never an empty list. The reference names either the player's own list or mLegacyItems, so it
  // should not be kept across calls that change them.
  const Pets& PlayerBattlePetItems();
  Pet GetBattlePet(const std::string& petId);
  const Pets& LegacyItems();  // who fights for a player without pets
  // The next LegacyItems() builds a new pet. A reference to the list taken earlier stays valid but
  // finds it empty until then.
  void ClearLegacyItems() { mLegacyItems.clear(); }
  int MoshenNum();
  int MoqiNum();
  bool HasMoshen() const;
  Pet NewPetItem(const std::string& petId);  // the player's, or a sample
  // For callers that already have the row; an owned pet still takes precedence over a sample.
  Pet NewPetItem(const PetItemConf& row);
  static std::shared_ptr<Inv::Item> NewSampleItem(const std::string& itemCode);
  // In each entry, item_code says what is needed and stack says how many. Owned numbers are looked
  // up among the souls of the current player side, so an entry that is no soul counts as 0 owned.
  bool IsRequiredItemEnough(
      const Items& lst,
      const Delegate<void(const std::shared_ptr<Inv::Item>&, int owned, int required)>& dlg = {});
  bool IsRequiredResEnough(const std::vector<std::shared_ptr<Inv::ResItem>>& lst,
                           const Delegate<void(const std::shared_ptr<Inv::ResItem>&, int owned,
                                               int required)>& dlg = {});

  std::vector<int>& TutVals();
  int GetTutVal(TutSk step);
  // Saves at once; no separate call is needed to store the value.
  void SetTutVal(TutSk step, int value);

  // Taking over what replies bring.
  void SetNormalRoleVarPetData(const JsonMap& reply, bool isPlayer);
  void SetOppoRoleVarPetData(const JsonMap& reply);
  void SetBattleLogPetData(const JsonMap& log);
  void SetRoleVarPetDataByKey(const JsonMap& reply, const std::string& key, bool isPlayer);
  // Takes the map of one side itself, without the key around it that SetRoleVarPetDataByKey()
  // looks up.
  void SetRuntimePlayerPetData(const JsonMap& pets, bool isPlayer);
  void SetSingleDungeonData(const JsonMap& dungeon);
  Pet SetPetItem(const Pet& pet);
  // Returns the object kept in the list, which is the given one only if the soul was new. When the
  // stack falls below 1 the soul is returned all the same, though it is no longer in the list.
  std::shared_ptr<PetSoul> SetSoul(const std::shared_ptr<PetSoul>& soul);
  void AddItemsToBag(const Items& items);  // pets and souls too
  void AddChallengeItemsToBag(const PetChallengeData& reply);
  void SaveServerPetItems(const PetCultivateData& reply);
  void SetPetRuntimePosition(const Pets& pets, const Pet& pet);
  int GetPetItemByPosition(const Pets& pets) const;  // the lowest free place

  // Battles and line-ups.
  void EnterDungeon() { mBattleSk = EBattleSk::Dungeon; }
  void EnterPvp() { mBattleSk = EBattleSk::Pvp; }
  void EnterChampion() { mBattleSk = EBattleSk::Champion; }
  void EnterCrossChampion() { mBattleSk = EBattleSk::CrossChampion; }
  void EnterRaid();
  // Sets the kind and nothing else. Use EnterRaid() to start a raid, as it also clears the mark
  // for giving up.
  void SetBattleSk(EBattleSk kind) { mBattleSk = kind; }
  EBattleSk BattleSk() const { return mBattleSk; }
  bool IsRaid() const { return mBattleSk == EBattleSk::Raid; }
  // Depends on the current kind of battle, so enter the mode first; before that the answer is 0.
  int MaxPets() { return GetMaxPets(mBattleSk); }
  int GetMaxPets(EBattleSk kind);
  int PetPvpMax();
  int PetChampionMax();
  int PetCrossChampionMax();
  BattlePetList BattlePets();
  BattlePetList RaidBattlePets();
  BattlePetList TutorialPets();
  int Star() const;
  int AttackDeadNum() const;
  int DefenseDeadNum() const;
  static int GetDeadPetNum(const std::vector<Ref<UIQelPet>>& pets);
  void SendBattleCmds();
  // Null if the cell holds text that is no JSON list; an empty cell gives an empty list. Callers
  // must check for null.
  const std::vector<std::shared_ptr<MainSkillConf>>* EquipSkillConf();
  std::shared_ptr<MainSkillConf> GetMainSkillConfBySkillNum(int n);
  std::shared_ptr<MainSkillConf> GetMainSkillConfByMoqiNum(int m);
  int MaxMainPetSkills();
  // Null if the pet is null or doesn't guard a building on the given side.
  std::shared_ptr<PetData> NewDefensePet(const Pet& pet, bool isPlayer);
  float PetPatrolRange();

  // Pets that guard buildings or serve heroes.
  void SetDefensePet(const Pet& pet, int buildId, const Delegate<void(const Pet&)>& callback);
  void SendClearDefensePetCd(int buildId, const Delegate<void(int buildId)>& callback);
  void CancelDefensePet(int buildId, const ReplyDlg<DefensePet>& callback);
  void SendEquipHeroPet(const std::string& petId, int heroId, const RequestDlg& callback);
  void SendEquipSkill(const std::vector<std::shared_ptr<EquipPet>>& binds,
                      const std::shared_ptr<EquipPet>& changed,
                      const ReplyDlg<EquipHeroPetEvent_ServerData>& callback);
  void SetPetTowerdata(const std::shared_ptr<ObjectData>& record);
  int MaxDefensePetNum();
  int InDefensePetNum();
  bool HasPetRequired(int buildingObjectId, int level);
  std::string PetRequiredDesc(int buildingObjectId, int level);

  // Growing.
  void SendPetCompound(const std::string& petId, const Items& items, const RequestDlg& callback);
  void SendPetUpStar(const std::string& petId, const Items& items, const RequestDlg& callback);
  void SendPetUpLevel(const std::string& petId, const Items& items, int exp,
                      const RequestDlg& callback);
  void SendPetUpMagic(const std::string& petId, const std::string& magicId, const Items& items,
                      const RequestDlg& callback);
  void SendPetUpMosheLevel(const std::string& petId, const Items& items,
                           const RequestDlg& callback);
  void SendEvolutionPet(const std::string& petId, const ReplyDlg<PetCultivateData>& callback);
  void SendUpgradeMoshenStar(const Pet& pet, const ReplyDlg<PetCultivateData>& callback);
  void SendBuyPetShopItem(const std::string& itemCode, const RequestDlg& callback);

  // The dungeon.
  const std::shared_ptr<PetDungeonData>& DungeonData() const { return mDungeonData; }
  int SingleRainNum() const;
  std::shared_ptr<SinglePetDungeonData> GetSingleData(const std::string& challengeId) const;
  bool CheckChallengeClear(const std::string& challengeId) const;
  bool CheckChallengeLocked(const Conf::PetDungeonConf& row) const;
  std::shared_ptr<PetSingleMapOpenStatus> ParallelSpaceData() const;
  void SetPetDungeonDatas(const QelPet::SetSingleDungeonData& result);
  void LoadSingleDungeonData(const Action& callback);
  void SetChallengeData(const std::string& challengeId, int star,
                        const ReplyDlg<PetChallengeData>& callback);
  void SendBuyRaidDungeonEvent(const std::string& challengeId, const RequestDlg& callback);
  void SendBuyEnergyDungeonEvent(const RequestDlg& callback);
  void SendGetParallelSpaceData(const ReplyDlg<PetSingleMapOpenStatus>& callback);
  void SendUnlockParallelSpaceData(const ReplyDlg<PetSingleMapOpenStatus>& callback);

  // The lucky draw.
  using DrawDlg = ReplyDlg<PandoraBuySingleEvent_ServerData>;
  void LoadPandoraStatus(const RequestDlg& callback);
  void SendBuySinglePandora(const DrawDlg& callback);
  void SendBuyTenPandora(const DrawDlg& callback);
  void SendBuyFreePandora(const DrawDlg& callback);
  void SendBuyResLotteryPandora(int index, const DrawDlg& callback);
  void SendBuyExtraKeyPandora(const ReplyDlg<Conf::NewshopBuyItem_ServerNewShopData>& callback);
  void SyncPandoraData(const PandoraBuySingleEvent_ServerData& reply);

  // Battles between the pets of players.
  void SetPlayerPetPvpData(const std::shared_ptr<PlayerPetPvpData>& side, bool isPlayer);
  const std::shared_ptr<PlayerPetPvpData>& PlayerPvpData() const { return mPlayerPvpData; }
  const std::shared_ptr<PlayerPetPvpData>& OppoPvpData() const { return mOppoPvpData; }
  const std::shared_ptr<PetPvpStatusData>& PetPvpStatus() const { return mPvpStatus; }
  void SendGetPetPvpStatus(const ReplyDlg<PetPvpStatusData>& callback);
  void SetPvpBattleResult(int star, const ReplyDlg<SendPetPvpResultEvent_ServerData>& callback);
  void SendPvpQueryResult(const ReplyDlg<SendQueryResultEvent_ServerData>& callback);
  void SendBuyPvpEnergy(const ReplyDlg<SendBuyPvpEnergyEvent_ServerData>& callback);
  void SendClearPvpCd(const ReplyDlg<SendClearPvpCdEvent_ServerData>& callback);

  // Raids.
  using RaidDlg = ReplyDlg<ServerPetRaidModel>;
  void SendGetPetRaidStatusEvent(const RaidDlg& callback);
  void SendPetRaidReadyEvent(const RaidDlg& callback);
  void SendPetRaidEnterEvent(const RaidDlg& callback);
  void SendPetRaidCmdCallsEvent();
  void SendPetRaidEndEvent(const RaidDlg& callback);
  void SendPetRaidGetUnionLeaderboardEvent(const ReplyDlg<ServerPetRaidLeaderboardData>& callback);
  void SendUsePetRaidGiftEvent(const std::shared_ptr<Inv::Item>& item,
                               const ReplyDlg<ServerPetRaidGiftData>& callback);
  const std::shared_ptr<ServerPetRaidModel>& PetRaidData() const { return mPetRaidData; }
  void SetRaidBoss(const std::shared_ptr<PetData>& boss) { mRaidBoss = boss; }
  const std::shared_ptr<PetData>& RaidBoss() const { return mRaidBoss; }
  void SetRaidGiveup(bool giveUp) { mIsRaidGiveup = giveUp; }
  bool IsRaidWin() const { return mIsRaidWin; }
  int CmdCallsTime() const;
  float CalculateBossHpStepVal(float fraction) const;

 private:
  // Defined in PetManager.cpp, so calls to it belong in that source file.
  template <class Matches>
  std::vector<std::shared_ptr<PetSoul>> SoulsWhose(const Matches& matches);
  template <class Request>
  void SendGrowth(const std::shared_ptr<Request>& request, const RequestDlg& callback);
  void SendDraw(const std::shared_ptr<PandoraBuySingleEvent>& request, const DrawDlg& callback);
  template <class Request>
  void SendMapStatus(const ReplyDlg<PetSingleMapOpenStatus>& callback);
  void CheckPetRaidData(PetRaidBattleBaseEvent& request);
  int BossHpLeft() const;  // as far as is known

  // In order: the signed-in player, the other side of a battle, and the attacker in a replay. The
  // last two are null until a reply fills them or a look-up creates them.
  std::shared_ptr<PlayerPetData> mPlayer, mOppo, mLogPlayer;  // the first is never none
  // Empty until LegacyItems() is first asked.
  Pets mLegacyItems;
  std::shared_ptr<PlayerPetPvpData> mPlayerPvpData, mOppoPvpData;
  // Decides the line-up size in MaxPets() and whether SendBattleCmds() sends anything.
  EBattleSk mBattleSk = EBattleSk::None;
  // Starts null and is null again after ForgetPlayer(). SetSingleDungeonData() puts a new object
  // here, so earlier copies of the pointer keep the old state.
  std::shared_ptr<PetDungeonData> mDungeonData;
  std::shared_ptr<PetPvpStatusData> mPvpStatus;
  std::shared_ptr<ServerPetRaidModel> mPetRaidData;
  std::shared_ptr<PetData> mRaidBoss;
  // EnterRaid() clears only the first of these; ForgetPlayer() clears both.
  bool mIsRaidGiveup = false, mIsRaidWin = false;
  // Once filled it has one entry per step, so it is no longer empty and the settings are not read
  // again.
  std::vector<int> mTutVals;  // empty until read
  // Null until the table is decoded. A blank cell is remembered as an empty list, which is not
  // null and so is not looked up again.
  std::shared_ptr<std::vector<std::shared_ptr<MainSkillConf>>> mEquipSkillConf;
  // Any value below -1 counts as unread, which leaves 0 free as a real range.
  float mPetPatrolRange = -10;  // not read yet
  std::shared_ptr<PetTowerData> mPetTower;
  DESCRIBED(PetManager)
};

}  // namespace QelPet
