// The screen over every attack and pet battle: the opponent, the time left, stars and destruction,
// what can be looted, and the cards of the units to put down. Scenes and the session tell it what
// happens; its state machine leads the battle to its end, and then it opens the result that fits.
#pragma once

#include "base_ui/army/SoldierCard_Camp.h"
#include "core/patterns/QelObserverProxy.h"
#include "engine/object/Component.h"
#include "game/objects/QELObjectID.h"
#include "game/player/Resource.h"
#include "modes/alliance_challenges/EmpireChallengeResourceBar.h"
#include "ui/dialogs/GemPromptBox.h"

class BattleStarAnimation;
enum class BattleUI_ResultSk : int;
class Grid;
class Hero;
class Image;
class Label;
struct LevelSaveData_Reward;
class Node;
class Particles;
namespace QuvData {
class BattleUIMachine;
class BattleUIRuntimeData;
}  // namespace QuvData

class BattleUI : public Component,
                 public SoldierCard_Camp_ISoldierCardSelect,
                 public Gof::IQelObserver,
                 public SoldierCard_Camp_ISoldierCardChange {
 public:
  using ResultSk = BattleUI_ResultSk;
  struct ArmyCardData {
    QELObjectID id = AID_Archer;
    int num = 0;
    DESCRIBED(ArmyCardData)
  };
  // Another opponent in the alliance war costs gems.
  struct EmpireWarChangeOpponent : GemPromptBox_IConfirmUseDiamond {
    void Confirm() override;
    int payDiamondCount() const override { return 50; }
    DESCRIBED(EmpireWarChangeOpponent)
  };
  // Tells that this opponent brings an extra chest.
  struct UIChestState {
    Ref<Node> uiRoot;
    Ref<Particles> psGlow;
    std::vector<Ref<Node>> chestIcons;  // one for each level

    void RefreshUI();
    DESCRIBED(UIChestState)
  };

  static constexpr float kEndbattleCountdown = 1;  // seconds between the end and the result

  // Parts.
  Ref<Label> m_EnemyLevel, m_EnemyName;
  Ref<Label> m_OverallDamagePercent;
  Array<Ref<Image>> m_OverallDamageStars;
  Ref<Grid> m_TroopsGrid;
  Ref<Node> m_Selection;
  Vec3 m_SelectionOffset;
  Ref<SoldierCard_Camp> m_SoldierCardTemplate;
  float m_UpdateInterval = 0;  // seconds between refreshes of the time
  Ref<BattleStarAnimation> m_BattleStarAnimation;
  Ref<Label> m_EnemyGold, m_EnemyFood;
  Ref<Label> m_PointVictory, m_PointDefeat;
  Ref<Label> m_FindNextCostText;
  Ref<Image> m_FindNextCostIcon;
  Ref<Node> m_FindNextButton;
  Ref<Label> m_BattleRemainTimeText, m_BattleRemainPrefix;
  Ref<Label> m_WWarPointVictory, m_WWarPointDefeat;
  Ref<Label> m_WExploitPointVictory, m_WExploitPonitDefeat;
  Ref<Node> m_NormalAndSingleBattleElements, m_NormalBattleElements;
  Ref<Node> m_WorldBattleElements, m_EmpireChallengeElements;
  Array<EmpireChallengeResourceBar> m_EmpireChallengeResourceBars;
  Ref<Image> m_EmpireChallengeEnemyResourceIcon;
  Ref<Label> m_EmpireChallengeEnemyResourceValue;
  UIChestState uiChest;
  Ref<Node> btnBattleCancel;
  bool usedFSM = true;  // else the screen leads itself through the same states

  // Cards of the units used, for the result.
  const std::vector<Ref<SoldierCard_Camp>>& consumeCards() const { return consumeCards_; }

  // Told by scenes, heroes and the session.
  void OnCreateSoldier(QELObjectID id, int count);  // how many are left
  void SetHeroMagicCard(Hero* hero);
  void NotifyMagicCards();
  void UpdateOverallDamageStars(int count);
  void UpdateOverallDamagePercent(int percent);
  void UpdateEnemyGold(int n);
  void UpdateEnemyFood(int n);
  void UpdateEmpireChallengeResource(Resource res, int robbed);
  void UpdateNextCost();
  void SetStarUis(bool show);
  void OnBattleStart();
  void OnBattleTimeout();
  void ReadyEndBattle(std::string_view why);  // the result follows after a short delay
  void OnSearchOpponentComplete();
  void HideFindNextButton();
  void UpdateBattleRemainTime(const std::string& text);
  void UpdateBattleRemainPrefix(const std::string& text);
  void StarAnimationEnd(int star);

  // For the kinds of battles: how each begins, and what shows its result.
  void InitAttack();
  void InitStage();
  void InitEmpireWar();
  void InitPetDungeon();
  void InitPetPvp();
  void ShowAttackResult();
  void ShowStageResult();
  void ShowEmpireWarResult();
  void ShowUnionBattleResult();
  void ShowChampionshipResult();
  void ShowPetResult();
  void ShowPetPvpResult();

  // Controls.
  void OnFindNextClick();
  void OnBattleEndClick();
  void OnSoldierCardSelected(SoldierCard_Camp* card, Vec3 position) override;
  void OnSoldierCardChanged(SoldierCard_Camp* card, int count) override;
  void OnDataChanged() override;

  void onEnable() override;
  void onLateFrame() override;
  void onDisable() override;
  void onDestroy() override;

 private:
  void ShowElements(bool loot, bool points, bool worldPoints, bool challenge);
  void ShowSearch(int cost, Resource resource);
  void ShowCountdown(bool shown);
  void ShowLoot(float goldRate, float foodRate);
  void ShowOpponent(const std::string& enemyName);
  void InitNormalBattle();
  void InitWorldBattle();
  void InitSinglePlay();
  void InitEmpireChallenge();
  void InitPetBattle(const std::string& enemyName);
  void InitCommon(const std::string& enemyName);
  void FillSoldierCards();
  void ClearMagicCards();
  void ResetCardsDraggablePanel();
  void UpdateRemainTime();
  void PlayStarAnimation(int star);
  void ConfrimFind(bool yes);
  void CloudFadeInEnd_BattleEnd();

  // The way to the end.
  void InitFSM();
  void ClearFSM();
  void UpdateStatus();
  void OnlineBattleEnd();
  void OnEndBattleConfirm(bool yes);
  void StatisticsConsumeArmies();
  void OnBattleEnd();
  std::string ResultText() const;
  void DropConsumedCards();

  Dictionary<int, Ref<SoldierCard_Camp>> mSoldierCards;  // by kind
  std::vector<Ref<SoldierCard_Camp>> consumeCards_;
  float mLastUpdateTime = 0;
  EmpireChallengeResourceBar* mCurrentEmpireChallengeResourceBar = nullptr;
  std::shared_ptr<LevelSaveData_Reward> mEmpireChallengeReward;
  int mEmpireChallengeRobbedValue = 0;
  int mSinglePlayStartGold = 0, mSinglePlayStartFood = 0;
  std::shared_ptr<QuvData::BattleUIRuntimeData> mStateData;
  std::shared_ptr<QuvData::BattleUIMachine> mMachine;
  ResultSk mStatus{};  // without the machine
  std::vector<Ref<SoldierCard_Camp>> mMagicCards;
  std::optional<std::vector<int>> mAutoHideIds;  // kinds whose card goes when it is used up
  DESCRIBED(BattleUI)
};
