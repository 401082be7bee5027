// The first tutorial: a speaker tells a story, the screen is dark except for one widget, an arrow
// points at it, and the player's tap leads to the next step. Later it also explains world battles,
// the arch and the end of the newbie's time, with a few steps each.
//
// While it is due or running, `sTutorialMode` is on, and many screens, uploads and battles behave
// otherwise. The steps themselves stand in TutRoot_Steps.cpp.
#pragma once

#include "engine/object/Component.h"
#include "tutorial/TutClickMessagerSender.h"

class BoxCollider;
class QELObject;
class ScrollPanel;
class TutDialog;
class TutMask;
class UILabelEx;
struct HeroData;

class TutRoot : public Component, public ITutMessageHandler {
 public:
  Ref<TutDialog> m_VillagerDialog, m_WarriorDialog;
  Ref<Node> m_Arrow;
  Ref<TutMask> m_OperateMask;
  Ref<Node> m_PeopleMask;  // over the whole screen while somebody speaks
  Ref<Node> m_Tap2ContinueTip;
  Ref<UILabelEx> m_TipLabel;

  static TutRoot* sInstance();  // none when there is none
  static bool sTutorialMode() { return *mTutorialMode; }
  static void sTutorialMode(bool on) { *mTutorialMode = on; }
  static bool IsDue();  // when the game begins

  void LearnTutorialResult(bool learn);  // the player's answer to the offer
  void SkipTutorial();
  void ResetNormal();  // a fresh copy takes its place
  // These three begin when it is their turn.
  void StartUnlockWorldBattleEnd();
  void StartUnlockArcEnd();
  void StartNewbieEnd();
  bool IsTeaching() const { return !mStepFuncs.empty(); }  // else a guide may speak here
  void ShowAvatarMsg(const std::string& key, const Action& callback);
  void OnTargetTapped() override;

  void onWake() override;
  void onFrame() override;
  void onDestroy() override;

 private:
  using Step = Routine (TutRoot::*)();

  static inline Static<bool> mTutorialMode;

  static constexpr float cLongestSearch = 8;  // seconds, for a target that is not there

  void StartNormal();
  void Start(std::vector<Step> steps);
  void StartInTurn(const std::vector<Step>& steps, const std::string& target);
  void GoNextNormal();
  Routine WaitForPeopleHideAndGoNext();
  void CompleteTutorial();
  void End();
  void OnBattleReturnHomeClick();
  void OnReplayReturnHomeClick();
  void SetSkipButton(bool show);

  // A speech; with a target it ends by a tap there. The callback takes the place of the next step.
  void ShowTextSimple(TutDialog* speaker, const std::string& key);
  void ShowText(TutDialog* speaker, const std::string& key, const Action& callback = nullptr);
  void ShowText(TutDialog* speaker, const std::string& key, const std::string& target,
                const Action& callback = nullptr);
  void HearTapsOn(Node& target);
  void ApplyOperateMask(BoxCollider* target);
  void ApplyOperateMask(const std::string& target);  // its path in the scene
  void FindTarget();
  void PointAt(BoxCollider& target);
  void LeaveTarget();
  void StopPointing();
  void SetCameraPosition(Vec3 point);
  Ref<QELObject> CreateEnemy(int objectID, int x, int y, int level);
  void PutEnemyRanks();

  // The hero of the scripted battle is lent: the player's own one comes back afterwards.
  void LendHero(const std::shared_ptr<HeroData>& hero);
  void ReturnHero();

  // Parts of several steps.
  Routine PointInMenu(std::string target);
  Routine PointAtPlacement();
  Routine FinishWithGems(int time);

  // The first tutorial. Its place in this order is what the player's data remember.
  Routine StepNormal_Init();
  Routine StepNormal_EnemyAttack();
  Routine StepNormal_HintClickSoldier();
  Routine StepNormal_AttackEnemy();
  Routine StepNormal_ClickDefenseButton();
  Routine StepNormal_ClickArcherTowerButton();
  Routine StepNormal_ClickConfirmBuildButton();
  Routine StepNormal_ClickFinishNowButton();
  Routine StepNormal_TrainFootman();
  Routine StepNormal_1_ClickResourcesButton();
  Routine StepNormal_1_ClickHutButton();
  Routine StepNormal_1_ClickConfirmBuildButton();
  Routine StepNormal_BeginBuildShrine();
  Routine StepNormal_2_ClickArmyButton();
  Routine StepNormal_2_ClickShrineButton();
  Routine StepNormal_2_ClickConfirmBuildButton();
  Routine StepNormal_2_ClickFinishNowButton();
  Routine StepNormal_Finish();
  void StepNormal_EnemyAttackEndTransition();
  void StepNormalPvpBattle();
  void StepNormal_BeginBuildArcherTower();
  void StepNormal_1_BeginBuildHut();

  // The short ones.
  Routine StepNormal_UnlockWorldBattle();
  Routine StepNormal_UnlockArch();
  Routine StepNormal_ClickDecorations();
  Routine StepNormal_ClickArch();
  Routine StepNewbieEnd_Init();

  Ref<Node> btnSkip;
  Ref<TutDialog> mRunningPeopleDialog;             // who speaks now
  Ref<TutClickMessagerSender> mTapCallbackObject;  // on what he is to tap
  Ref<ScrollPanel> mList;                          // the target stands in it
  bool mIsPointing = false;                        // at that target
  bool mTargetStays = false;                       // taps on it lead nowhere
  std::vector<Step> mStepFuncs;
  int mStepIndex = 0;  // of the next one
  Action mTapCallback;
  std::string mWantedTarget;  // its path, until it is found
  double mWantedSince = 0;
  std::shared_ptr<HeroData> mOwnHero;
  bool mHeroIsLent = false;
  DESCRIBED(TutRoot)
};
