/*
 * Runs lessons as a list of steps, each a routine. Start takes the list, GoNextNormal runs the
 * step at mStepIndex and moves the index on, and End clears up after the last. A step lets
 * somebody speak or points at a widget; the tap comes back through OnTargetTapped, or onFrame
 * notices that the target has gone, and then either mTapCallback or the next step follows. The
 * first tutorial also saves its progress, and can be declined or skipped through CompleteTutorial.
 */
#include "tutorial/TutRoot.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base_ui/shared_training/UIIntegratedCreator.h"
#include "battle/units/ArmyStateMachine_BattleMode.h"
#include "battle_session/hud/ResultUI.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "battle_session/scenes/ReplaySceneManager.h"
#include "boot/login/UpdateCompatUtility.h"
#include "core/logs/ZVGdb.h"
#include "engine/camera/Camera.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/object/Scene.h"
#include "engine/store/Resources.h"
#include "engine/time/Clock.h"
#include "engine/time/Routine.h"
#include "engine/widgets/ScrollPanel.h"
#include "engine/widgets/UiCamera.h"
#include "game/AtHand.h"
#include "game/OpenInTurn.h"
#include "game/QELUtility.h"
#include "game/buildings/QELBuilding.h"
#include "game/objects/AvatarData.h"
#include "game/objects/MessageRouter.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/player/SaveDataManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "game/scenes/SceneManager.h"
#include "heroes/data/HeroData.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "scripting/QelCsProxy.h"
#include "tutorial/TutDialog.h"
#include "tutorial/TutMask.h"
#include "ui/dialogs/CloudFadeUI.h"
#include "ui/dialogs/ProcessingMask.h"
#include "ui/hud/BuildUI.h"
#include "ui/texts_and_pictures/UILabelEx.h"
#include "ui/windows/QuvUIBase.h"

using Conf::LangMappingKeys;

DESCRIBE(TutRoot, Component, ITutMessageHandler) {
  PARTS(m_VillagerDialog, m_WarriorDialog, m_Arrow, m_OperateMask, m_PeopleMask, m_Tap2ContinueTip,
        m_TipLabel);
  PART(btnSkip, "SkipPanel/TR/btnSkip");
  HANDLERS(SkipTutorial);
}

TutRoot* TutRoot::sInstance() { return *live<TutRoot>; }

// The name comes last. Whoever has one is through, also when the game ended before that was saved.
bool TutRoot::IsDue() {
  PlayerData& player = ::player();
  // A negative number means that the tutorial is over; End saves -2 for this.
  if (player.GetTutorial() < 0 || SnsGlobal::instance()->isEditMode) return false;
  if (SnsGameManager::CheckEmptyNameFormat(player.GetNickName())) return true;
  player.SetTutorial(-2);
  return false;
}

void TutRoot::onWake() {
  *live<TutRoot> = this;
  SetSkipButton(false);
  m_Tap2ContinueTip->active(false);
  m_OperateMask->HideMask();
  m_PeopleMask->active(true);
  m_Arrow->active(false);
  QuvLua::QelCsProxy::Instance()->OnNewUICreated(&node());
  // The node sleeps until LearnTutorialResult or Start activates it.
  node().active(false);
}

void TutRoot::onDestroy() { StopPointing(); }

// Puts up a building where the player looks.
static void Give(BuildSceneManager& scene, QELObjectID id, bool isFinished) {
  const Ref<QELObject> made = scene.OnCreate(id, QELCamera::instance()->GetCenter());
  auto* const building = dynamic_cast<QELBuilding*>(made.get());
  // Anything that is not a building is neither confirmed nor finished.
  if (!building) return;
  scene.ConfirmBuild(building, nullptr);
  if (isFinished) building->CompleteUpgrade();
}

// What the tutorial would have built, unless it stands already.
static void GiveFirstBuildings() {
  const Ref<BuildSceneManager> scene = QELCamera::ActiveScene<BuildSceneManager>();
  if (!scene) return;
  if (scene->GetBuildingCount(BID_ArcherTower) < 1) Give(*scene, BID_ArcherTower, true);
  if (scene->GetBuildingCount(BID_Shrine) < 1) Give(*scene, BID_Shrine, true);
  // A single hut is not enough: with 0 or 1 standing another is begun, with 2 none. Unlike the
  // other two buildings it is left under construction.
  if (scene->GetBuildingCount(BID_Hut) <= 1) Give(*scene, BID_Hut, false);
  scene->CancelSelect();
}

void TutRoot::LearnTutorialResult(bool learn) {
  if (!sTutorialMode()) return;
  // Declining ends like skipping: the player still gets the buildings.
  if (!learn) return CompleteTutorial();
  node().active(true);
  StartNormal();
  SetSkipButton(true);
}

// Whoever leaves the tutorial finds his village as he would without it: nothing offers him what he
// is about to be given.
static void LeaveScreens() {
  QuvUIBase::CloseAll();
  QuvUI::UIIntegratedCreator::Close();
  if (const auto scene = QELCamera::ActiveScene<BuildSceneManager>()) scene->CancelSelect();
}

void TutRoot::CompleteTutorial() {
  LeaveScreens();
  ReturnHero();
  // This works only in the home scene, so whoever comes from a battle or a replay has to be
  // brought home first. It also runs while sTutorialMode is still on, since End switches it off.
  GiveFirstBuildings();
  End();
}

void TutRoot::End() {
  stopRoutines();
  StopPointing();
  mTapCallback = nullptr;
  mStepFuncs.clear();
  SetSkipButton(false);
  node().active(false);
  // The short lessons end here too. What follows belongs to the first tutorial alone and must not
  // run again for them.
  if (!sTutorialMode()) return;
  UpdateCompatUtility::UpdateCurrentBundleVersion();  // repairs are for older cities
  sTutorialMode(false);
  SaveDataManager::instance()->SaveTutorialData(-2);
  SnsGameManager::instance()->StartSnsGameManager();
  QuvGameManager::instance()->buildUI->ShowRecAchPopup();
}

void TutRoot::SkipTutorial() {
  // While the clouds play, their animEndDelegate may still be awaited, and a skip from a battle or
  // replay would replace it.
  if (!sTutorialMode() || CloudFadeUI::instance()->IsPlaying()) return;
  stopRoutines();  // the step could ask the clouds for something else
  const SceneManager* const scene = QELCamera::ActiveScene().get();
  if (dynamic_cast<const BuildSceneManager*>(scene)) {
    CompleteTutorial();
  } else if (dynamic_cast<const BattleSceneManager*>(scene)) {
    OnBattleReturnHomeClick();
  } else if (dynamic_cast<const ReplaySceneManager*>(scene)) {
    OnReplayReturnHomeClick();
  }
}

void TutRoot::OnBattleReturnHomeClick() {
  // The delegate is set before the fade begins. Once the clouds have closed, the scene is left
  // first and the tutorial completed afterwards.
  CloudFadeUI::instance()->animEndDelegate = {
      this, [this] {
        QuvGameManager::instance()->resultUI->CloudFadeInEnd();
        CompleteTutorial();
      }};
  CloudFadeUI::instance()->FadeIn();
}

void TutRoot::OnReplayReturnHomeClick() {
  CloudFadeUI::instance()->animEndDelegate = {this, [this] {
                                                QuvGameManager::instance()->ReplayToBuild();
                                                CompleteTutorial();
                                              }};
  CloudFadeUI::instance()->FadeIn();
}

void TutRoot::SetSkipButton(bool show) {
  if (btnSkip) btnSkip->active(show);
}

void TutRoot::ResetNormal() {
  // The player's own hero is kept in this object, so he has to be given back before the object
  // goes; the fresh copy knows nothing of the loan.
  ReturnHero();
  *live<TutRoot> = nullptr;
  Node* const parent = node().parent();
  const Node* const made = Resources::load<Node>("Tutorial");
  Node* const fresh = Node::instantiate(made, parent);
  fresh->name = "Tutorial";
  // The live pointer was emptied above, so it is still empty here if the copy has not woken.
  // Activating the copy then makes it wake and register itself.
  if (!sInstance()) fresh->active(true);  // it hides itself when it wakes
  node().destroy();
}

void TutRoot::StartNormal() {
  // GoNextNormal saves a step's place in this list, counted from 0, so StepNormal_TrainFootman is
  // saved as 8. Inserting or moving a step changes what the numbers already saved stand for.
  Start({&TutRoot::StepNormal_Init, &TutRoot::StepNormal_EnemyAttack,
         &TutRoot::StepNormal_HintClickSoldier, &TutRoot::StepNormal_AttackEnemy,
         &TutRoot::StepNormal_ClickDefenseButton, &TutRoot::StepNormal_ClickArcherTowerButton,
         &TutRoot::StepNormal_ClickConfirmBuildButton, &TutRoot::StepNormal_ClickFinishNowButton,
         &TutRoot::StepNormal_TrainFootman, &TutRoot::StepNormal_1_ClickResourcesButton,
         &TutRoot::StepNormal_1_ClickHutButton, &TutRoot::StepNormal_1_ClickConfirmBuildButton,
         &TutRoot::StepNormal_BeginBuildShrine, &TutRoot::StepNormal_2_ClickArmyButton,
         &TutRoot::StepNormal_2_ClickShrineButton, &TutRoot::StepNormal_2_ClickConfirmBuildButton,
         &TutRoot::StepNormal_2_ClickFinishNowButton, &TutRoot::StepNormal_Finish});
}

// Whether a tap on it would reach something else.
static bool isCovered(const BoxCollider& target) {
  const Camera* const camera = Camera::drawing(target.node().layer);
  const Vec3 middle = target.node().toWorld(target.center);
  // Only the middle of the target is tested. Without a camera the target counts as covered, and so
  // it does when another node lies on top there.
  return !camera || UiCamera::at(camera->toScreen(middle).xy()) != &target.node();
}

// It begins once the login has told everything, and the player has closed his own windows.
void TutRoot::StartInTurn(const std::vector<Step>& steps, const std::string& target) {
  // The steps are captured by value, because the start may come long after this call has returned.
  const auto start = [this, steps] {
    Start(steps);
    return &node();
  };
  // The target must exist, have a collider and lie open to a tap, otherwise the lesson would point
  // at something the player can't reach.
  const auto canStart = [target] {
    const Node* const found = Scene::find(target);
    const auto* const collider = found ? found->get<BoxCollider>() : nullptr;
    return SnsGameManager::instance()->IsLoadDataComplete && collider && !isCovered(*collider);
  };
  openInTurn({this, start}, Turn::Last, canStart);
}

void TutRoot::Start(std::vector<Step> steps) {
  // A routine left over from an earlier list could otherwise call GoNextNormal and push the new
  // list on.
  stopRoutines();
  StopPointing();
  node().active(true);
  mStepFuncs = std::move(steps);
  mStepIndex = 0;
  GoNextNormal();
}

void TutRoot::GoNextNormal() {
  ZVTools::ZVGdb::L(fmt::format("TutStep = {}", mStepIndex));
  if (mStepIndex >= int(mStepFuncs.size())) return End();
  // The index moves on before the step runs, so a step that calls GoNextNormal itself gets the
  // following one and not itself again. At index 8, step 8 is saved and run while mStepIndex is
  // already 9.
  const int step = mStepIndex++;
  // The short lessons use the same list and index, and must not overwrite the saved state of the
  // first tutorial.
  if (sTutorialMode()) SaveDataManager::instance()->SaveTutorialData(step);
  run((this->*mStepFuncs[std::size_t(step)])());
}

Routine TutRoot::WaitForPeopleHideAndGoNext() {
  while (mRunningPeopleDialog && !mRunningPeopleDialog->IsBegin()) co_await nextFrame();
  mRunningPeopleDialog = nullptr;
  GoNextNormal();
}

void TutRoot::ShowTextSimple(TutDialog* speaker, const std::string& key) {
  (speaker == m_VillagerDialog ? m_WarriorDialog : m_VillagerDialog)->HideAll();
  // Whoever is set here is the one whose box must be open before a tap counts, and whose leaving
  // is awaited before the next step.
  mRunningPeopleDialog = speaker;
  StopPointing();
  speaker->ShowText(LangMappingKeys::GetString(key));
  m_OperateMask->HideMask();
  // Everything is hidden first; the two forms of ShowText then switch on only what they need.
  for (const Ref<Node>& part : {m_PeopleMask, m_Tap2ContinueTip, m_Arrow}) part->active(false);
}

void TutRoot::ShowText(TutDialog* speaker, const std::string& key, const Action& callback) {
  ShowTextSimple(speaker, key);
  // This mask takes the taps for the whole screen, and its being active tells OnTargetTapped that
  // a speech is on.
  m_PeopleMask->active(true);
  m_Tap2ContinueTip->active(true);
  HearTapsOn(*m_PeopleMask);
  // Without a callback this also drops one left from before, so that the next step follows.
  mTapCallback = callback;
}

void TutRoot::ShowText(TutDialog* speaker, const std::string& key, const std::string& target,
                       const Action& callback) {
  ShowTextSimple(speaker, key);
  // The people mask stays off here, so a tap on the target counts at once, even while the text is
  // still opening.
  ApplyOperateMask(target);
  mTapCallback = callback;
}

void TutRoot::ShowAvatarMsg(const std::string& key, const Action& callback) {
  ShowText(m_VillagerDialog, key, callback);
}

void TutRoot::HearTapsOn(Node& target) {
  // One listener exists at a time; an old one left in place would still report taps on its former
  // target.
  if (mTapCallbackObject) mTapCallbackObject->destroy();
  mTapCallbackObject = target.add<TutClickMessagerSender>();
  mTapCallbackObject->mMessageReceiver = this;
}

void TutRoot::ApplyOperateMask(BoxCollider* target) {
  HearTapsOn(target->node());
  // Only a real target sets this, not the people mask, so onFrame doesn't check a speech for being
  // covered.
  mIsPointing = true;
  // The former list is released before the new one is held, which also works when both are the
  // same.
  if (mList) mList->hold(nullptr);
  mList = target->node().nearestAbove<ScrollPanel>();
  if (mList) mList->hold(&target->node());  // else a swipe takes it out of sight
  PointAt(*target);
}

void TutRoot::PointAt(BoxCollider& target) {
  m_OperateMask->ApplyOperateMask(&target);
  const Vec3 hole = m_OperateMask->node().localPosition();
  m_Arrow->active(true);
  // The arrow stands at the upper edge of the hole, since the top panel's y is half the hole's
  // height. A hole centred at y 50 with height 80 puts it at 90. Its own z is kept.
  m_Arrow->localPosition(
      {hole.x, hole.y + m_OperateMask->m_Top->localPosition().y, m_Arrow->localPosition().z});
}

void TutRoot::ApplyOperateMask(const std::string& target) {
  mWantedTarget = target;
  // The first search happens at once; if it fails, onFrame repeats it until the time in
  // cLongestSearch has passed.
  mWantedSince = Clock::now();
  FindTarget();
}

// Screens need a moment to open. One that never shows the target must not hold the player.
void TutRoot::FindTarget() {
  const Node* const found = Scene::find(mWantedTarget);
  if (auto* const collider = found ? found->get<BoxCollider>() : nullptr) {
    // An empty path stops the search in onFrame.
    mWantedTarget.clear();
    ApplyOperateMask(collider);
  } else if (Clock::now() - mWantedSince > cLongestSearch) {
    // The path is emptied before the next step starts, because that step may set a path of its
    // own.
    Log::warning("The tutorial goes on without its target {}", std::exchange(mWantedTarget, ""));
    GoNextNormal();
  }
}

void TutRoot::onFrame() {
  if (!mWantedTarget.empty()) FindTarget();
  if (!mIsPointing) return;
  // A target that has gone or is hidden counts as tapped, otherwise the lesson would wait for a
  // tap that can't come.
  if (!mTapCallbackObject || !mTapCallbackObject->node().activeInScene()) {
    return LeaveTarget();  // the tap has closed its window before it could tell
  }
  // Targets slide in with their screens, or move with the camera.
  const Ref<BoxCollider> target = mTapCallbackObject->get<BoxCollider>();
  // The hole and arrow are set anew in each such frame to follow the target. While ProcessingMask
  // is active, covering doesn't count.
  if (ProcessingMask::IsActive() || !isCovered(*target)) return PointAt(*target);
  // What lies there is closed first: the lesson must not keep the player from it.
  m_OperateMask->HideMask();
  m_Arrow->active(false);
}

void TutRoot::OnTargetTapped() {
  if (m_PeopleMask->active()) {
    // A tap before the box is fully open is ignored, so the player can't pass over a text unseen.
    if (!mRunningPeopleDialog || !mRunningPeopleDialog->IsEnd()) return;
    StopPointing();
    m_Tap2ContinueTip->active(false);
    mRunningPeopleDialog->HideAll();
    // The callback is emptied before it runs, because it may call ShowText and set a new one.
    // Without a callback the next step waits until the speaker has left.
    if (mTapCallback) return std::exchange(mTapCallback, nullptr)();
    run(WaitForPeopleHideAndGoNext());
    return;
  }
  // With mTargetStays set, the tap reaches the widget's own components but doesn't end the step.
  if (mTapCallbackObject && !mTargetStays) LeaveTarget();
}

void TutRoot::LeaveTarget() {
  // This has to come before the callback or the next step: either may choose a new target, which a
  // later call would drop.
  StopPointing();
  m_OperateMask->HideMask();  // the hole would light whatever comes there
  m_Arrow->active(false);
  if (mTapCallback) return std::exchange(mTapCallback, nullptr)();
  GoNextNormal();
}

// The target is a usual button again.
void TutRoot::StopPointing() {
  // Whatever is not set is passed over, so this can be called with nothing pointed at. Destroying
  // the listener leaves the widget's own components in place.
  if (mTapCallbackObject) std::exchange(mTapCallbackObject, nullptr)->destroy();
  if (mList) std::exchange(mList, nullptr)->hold(nullptr);
  mIsPointing = mTargetStays = false;
  mWantedTarget.clear();
}

void TutRoot::SetCameraPosition(Vec3 point) {
  QELCamera::instance()->MoveToBuilding(QELUtility::WorldPosToMapPos(point, OT_Building));
}

Ref<QELObject> TutRoot::CreateEnemy(int objectID, int x, int y, int level) {
  // Who attacks is a friend, as in any battle; a unit of the defender would find nothing to do.
  const auto record = std::make_shared<AvatarData>(objectID, level, MapPos{x, y}, true);
  const Ref<QELObject> unit = QELCamera::ActiveScene()->OnCreate(record);
  if (!unit) return nullptr;
  // The state machine comes before the message, so that it is in place when the unit sends itself
  // MSG_RESERVED_Enter.
  unit->SetStateMachine(unit->node().add<ArmyStateMachine_BattleMode>());
  MessageRouter::instance()->SendMessage(MSG_RESERVED_Enter, unit->uID, unit->uID, 0);
  return unit;
}

void TutRoot::LendHero(const std::shared_ptr<HeroData>& hero) {
  auto& heroes = player().heroDict;
  // This is empty when the player has no such hero, so mHeroIsLent has to record the loan
  // separately. A loan must be returned before the next one, or the lent hero would be taken for
  // the player's own.
  mOwnHero = heroes.get(HID_Centurion);
  heroes[HID_Centurion] = hero;
  mHeroIsLent = true;
}

void TutRoot::ReturnHero() {
  // Clearing the flag here makes a second call do nothing, so both CompleteTutorial and
  // ResetNormal can call this without knowing whether there was a loan.
  if (!std::exchange(mHeroIsLent, false)) return;
  auto& heroes = player().heroDict;
  if (mOwnHero) {
    heroes[HID_Centurion] = std::exchange(mOwnHero, nullptr);
  } else {
    // A player who had no such hero before must not keep the lent one.
    heroes.remove(HID_Centurion);
  }
}
