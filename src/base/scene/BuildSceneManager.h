// The player's own base. It turns touches into selecting, moving, building, upgrading, collecting,
// training, research and healing: each checks what it costs, charges it, tells the building what to
// do, and writes the action down for the next upload. Buildings keep their own clocks and states.
//
// Whoever is short of a resource can buy it with gems; the operation that asked goes on afterwards.
// Its source is split by theme: the mode itself, _Build, _Train, _Resources, _Select.
#pragma once

#include "game/scenes/LowLimitSceneManager.h"

class AlchemyFactory;
class Barracks;
class Hut;
class MagicTrainingUI;
class Routine;
class TrapTime;
class Vault;
class Wall;
class ZVSnsEvent;
enum class Direct : int;
enum class TrainingBuilding_TrainState : int;
struct ArmyData;
struct BuildSceneManager_CCResearch;
struct BuildSceneManager_CConfirmBuild;
struct BuildSceneManager_CConfirmUpgrade;
struct BuildSceneManager_CConfirmUseDiamond_Research;
struct BuildSceneManager_CConfirmUseDiamond_Train;
struct BuildSceneManager_CConfirmUseDiamond_Upgrade;
struct HeroData;
struct MapRect;
struct Price;
namespace protocol::s2c {
struct Scmd10008;
}
namespace QuvUI {
class IntegratedTrainingUI;
}

// Of the settings: how long a warning can be read before the game ends, in seconds.
struct BuildSceneManager_WarningConf {
  float warningTime = 0;
  DESCRIBED(BuildSceneManager_WarningConf)
};

class BuildSceneManager : public LowLimitSceneManager {
 public:
  using WarningConf = BuildSceneManager_WarningConf;
  using CCResearch = BuildSceneManager_CCResearch;
  using CConfirmBuild = BuildSceneManager_CConfirmBuild;
  using CConfirmUpgrade = BuildSceneManager_CConfirmUpgrade;
  using CConfirmUseDiamond_Research = BuildSceneManager_CConfirmUseDiamond_Research;
  using CConfirmUseDiamond_Train = BuildSceneManager_CConfirmUseDiamond_Train;
  using CConfirmUseDiamond_Upgrade = BuildSceneManager_CConfirmUseDiamond_Upgrade;

  static constexpr const char* cHideIronKey = "HideOppoIronBar";

  // The server's notice that the player has played for too long; the next frame at home takes it.
  static inline Static<std::shared_ptr<protocol::s2c::Scmd10008>> sAddictionCmd;

  int MaxCreateFrames = 20;  // batches in which buildings are placed anew

  Ref<Node> Selected() const override;
  void Selected(Node* object) override;
  using LowLimitSceneManager::OnCreate;
  void OnCreate(const std::vector<std::shared_ptr<ObjectData>>& records) override;
  void LateOnCreate() override;
  void RevertBuilding() override;
  void OnPress(Node* object, Vec3 point) override;
  void OnContinuePress(Node* object, Vec3 point) override;
  void OnRelease() override;
  bool OnDrag(Node* object, Vec3 point) override;
  void Enter() override;
  void Exit() override;
  void FindOpponent() override;
  void EventGemExchangeRes(Resource resource, int gemNum, int resourceNum) override;
  void AddBuildToDict(QELBuilding* building) override;
  void AttachHomeStateMachine(QELObject* object) override;
  void UpdateBuildingOperate() override;
  void onFrame() override;

  // The mode.
  void CheckVipShipVisable();
  void InitMilitaryCampHint();
  void PlayAccelerateEffects();
  void ApplyLocalMap();  // a stored layout has been taken over: all is placed anew on Enter
  void ReplacedBuildings();
  Routine AynscSetBuildingPosition(float delay);
  void AdjustWallDirections();
  void SetIronBar(bool show);
  void ResetWallRuneAnim();
  void ClearGodPets();
  void NewGodPets();
  void ClearDefensePet(const std::shared_ptr<QelPet::DefensePet>& post);
  void UpdateHeroFashion(const std::shared_ptr<HeroData>& hero);
  Ref<QELObject> GetCustomPrefab(int objectID);
  void ClearInEditMode();
  void checkUnlockArch();
  void CheckAddiction();
  Routine DelayClose(float seconds);
  void ForceCloseGame(bool immediate);
  Ref<QELBuilding> lastestBuilding() const { return mLastestBuilding; }
  void lastestBuilding(QELBuilding* building);
  int CachedLetterCount() const { return mCachedLetterCount; }
  void CachedLetterCount(int count) { mCachedLetterCount = count; }
  const std::vector<std::shared_ptr<ObjectData>>& RallyHeroes() const { return mHeroes; }

  // Building. Most of these work on what is selected.
  void Build();
  void ConfirmBuild(QELBuilding* building, Hut* idleHut);
  void CancelBuild();
  // Offers the next wall or trap of a line. Here 1 to 4 stand for smaller x, larger x, larger y and
  // smaller y, whatever the names say.
  void ContinuousBuild(int objectID, const MapRect& rect, Direct& direct);
  Ref<Hut> RequestHut();  // one whose builder is free, or none
  void Upgrade();
  void Upgrade_Single();
  void Upgrade_Vol();
  void ConfirmUpgradeBulding(Hut* idleHut, QELBuilding* building);
  Resource MulUpRes() const;
  int MulUpCost() const;
  void CancelUpgrade();
  void Collect();
  void Sell();
  void Repair();
  void RepairAll();
  int RepairAllCost();
  std::vector<Ref<TrapTime>> GetNeedRepairTrap();
  void RepairEx();  // the defence item if that needs it, else the trap
  void RepairAllEx();
  void RepairDefenseItem(QELBuilding* building);
  void RepairAllDefenseItems(QELBuilding* building);
  void FinishNow_Upgrade();
  void FreeUpBuilder();
  void MakeWorkerBackHut(int uid);  // from the building with that id
  void UpdateWorkerNum();

  // Troops, spells, research and heroes.
  void Train(int objectID);
  void CancelTrain(int objectID);
  // Puts a finished troop into a camp; false when there is no room.
  bool CompleteTrain(int objectID, const MapPos& birthPos, TrainingBuilding_TrainState state);
  void FinishNow_Train(QELBuilding* building);
  void DoFinishNow_Train(QELBuilding* building);
  void SetTrainExchangeResDlg(QuvUI::IntegratedTrainingUI* ui, int objectID);
  void SetTrainExchangeResDlg(MagicTrainingUI* ui, int objectID);
  void Research(int objectID);
  void FinishNow_Research();
  void RecoverHeroHP(int objectID);
  void RecoverHeroHPByItem(int objectID);
  void RecoverHeroHPByVipItem(int objectID);
  void DestroyArmy(int objectID);
  void DestoryMagic(int objectID);
  Ref<MilitaryCamp> PredeletedArmy(int objectID);
  void RecvDonatedArmy(const std::shared_ptr<ArmyData>& data);
  void BoardcastMoreSpaceToBarracks();
  Ref<Barracks> GetHighestLevelBarrack();
  Ref<AlchemyFactory> GetHighestLevelAlchemyFactory();
  Ref<::DarkOilFactory> GetHighestLevelDarkOilFactory();

  // Resources. False has already told the player why. How to pay stands in game/player/Purse.h.
  bool HasEnoughResource(const Price& price);
  bool HasEnoughResourceEx(const Price& price, const Delegate<void(const Value&)>& dlg,
                           const Value& args);        // dlg is called once the rest has been bought
  int ChangeResource(Resource resource, int change);  // gives the change that had room
  int GetResourceNumMax(Resource resource);
  void ChangeVaultCapacity(Resource resource, int change);
  int GetVaultCapacity();
  void AttachExchangeEvent();
  void ForgetExchange();  // what would go on once gems have bought the rest
  void OnServerGemExchangeResReceived(const std::shared_ptr<ZVSnsEvent>& evt);

  // Selecting and moving, one building or a line of walls.
  void OnPress_Single(Node* object, Vec3 point);
  void OnRelease_Single();
  bool OnDrag_Single(Node* object, Vec3 point);
  void CancelSelect();
  void StartVolSelect() override;
  void EndVolSelect() override;
  void UpdateMulUpgradeList();
  const Buildings& MulUpList() const { return mMulUpgradeList; }

 private:
  void MeasureStorages();
  void FitResources();     // to what the base can store
  void AssignResources();  // to the storages
  void ShowMissions();
  void ResumeControls();
  static bool Yields(const QELBuilding& building);  // its place to others
  static bool FindRoom(QELBuilding& building);
  QELBuilding* SelectedBuilding() const;
  void OfferBuilder();  // one whose work can be finished with gems
  Ref<Vault> FindVault();
  void WaitForExchange(GemEventType type);
  void ReportExchange(Resource resource, int gems, int amount);
  void ResumeAfterExchange();
  void ResumeTraining(int objectID);
  template <class T>
  Ref<T> Highest(int objectID) const;  // the first of those with the highest level

  QELObjectID mTrainID = QELObjectID(-1);  // waits until gems have bought its price
  Ref<Hut> mCheapestHut;                   // the last busy one: its builder can be bought free
  Ref<QELBuilding> mLastestBuilding;       // the wall or trap offered last
  int mCachedLetterCount = 0;              // letters among the decorations
  Buildings mMulUpgradeList;               // those of them that can be upgraded
  int mMulUpgradeCost = 0;
  // What the storages hold is certain, so that more than that is lost: not until the base stands,
  // nor when a part of it is damaged.
  bool mKnowsRoom = false;
  Ref<Vault> vault;
  bool hasShowUnlockArchTip = false;
  std::vector<std::shared_ptr<ObjectData>> mHeroes;  // RallyData of the last Exit
  bool mIsLoadedLocalMap = false;
  int mPerFrameNum = 0;    // buildings in one batch
  Ref<Node> mEventTarget;  // was selected when the exchange was asked for
  // The panel that waits with mTrainID.
  Ref<QuvUI::IntegratedTrainingUI> mTrainUi;
  Ref<MagicTrainingUI> mMagicUi;
  Value mResArgs;
  Delegate<void(const Value&)> mResDlg;
  DESCRIBED(BuildSceneManager)
};
