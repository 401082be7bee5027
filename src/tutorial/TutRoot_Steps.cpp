// What the first tutorial tells: the village is attacked, won back and built up again.
#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "base/training/IntegratedTrainingData.h"
#include "base/training/TrainingBuilding.h"
#include "base_ui/shared_training/BarrackTrainSoldierCard.h"
#include "base_ui/shared_training/IntegratedTrainingManager.h"
#include "base_ui/shared_training/UIIntegratedCreator.h"
#include "base_ui/training/TrainingUI.h"
#include "battle/units/Army.h"
#include "battle/units/AttackComponent.h"
#include "battle_session/hud/BattleChooseUI.h"
#include "battle_session/hud/BattleUI.h"
#include "battle_session/hud/ResultUI.h"
#include "battle_session/replay/ReplayUI.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "battle_session/scenes/ReplaySceneManager.h"
#include "channels/sharing/FlurryManager.h"
#include "config/buildings/BuildingConf.h"
#include "config/buildings/BuildingConfManager.h"
#include "core/logs/ZVGdb.h"
#include "engine/camera/Camera.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/object/Scene.h"
#include "engine/time/Routine.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/buildings/BarracksData.h"
#include "game/buildings/QELBuilding.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "heroes/data/HeroData.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGameManager.h"
#include "tutorial/TutDialog.h"
#include "tutorial/TutMask.h"
#include "tutorial/TutRoot.h"
#include "ui/dialogs/CloudFadeUI.h"
#include "ui/hud/BuildUI.h"
#include "ui/texts_and_pictures/UILabelEx.h"

using Conf::LangMappingKeys;

namespace {

// Buttons are found by the path of their node, so these strings must match the node names letter
// for letter. Renaming a node in a screen means changing its path here.
const std::string attackButton = "BuildUI/PanelAdv/AnchorButtomRight/Mode";
const std::string shopButton = "BuildUI/PanelAdv/AnchorButtomRight/Build";
// This path, shopCards and operations end in a slash because a step appends the name of one button
// or card, as in shopMenu + "6D-Btn-Defenses".
const std::string shopMenu = "ShopUIRoot/PanelAdv/6-GO-1ndMenu/6-Grid-Grid/";
const std::string shopCards = "ShopUIRoot/PanelClip/MenuIems/Grid/";
const std::string operations = "CommonUI/AnchorButtom/BuildingOperate/";
const std::string confirmBuilding = "ObjectUI/BuildOrNot(Clone)/Confirm";

QuvGameManager& game() { return *QuvGameManager::instance(); }

// Null when the build scene isn't active or nothing is selected in it. The answer changes with the
// selection, so steps that wait keep the building they got at the start.
QELBuilding* selectedBuilding() {
  const Ref<BuildSceneManager> scene = QELCamera::ActiveScene<BuildSceneManager>();
  const Ref<Node> selected = scene ? scene->Selected() : nullptr;
  return selected ? selected->get<QELBuilding>() : nullptr;
}

// Any state but STATE_Idle counts as building. Without a building the answer is false, so a loop
// that waits on it ends at once.
bool isBuilding(const Ref<QELBuilding>& building) {
  return building && building->State() != STATE_Idle;
}

// Whether troops wait in its queue, or in the one that all barracks share.
bool isTraining(const Ref<QELBuilding>& barracks) {
  const auto& shared = IntegratedTrainingManager::Instance()->Data();
  // The cast gives null for building data of another kind, which then counts as having no queue of
  // its own.
  const auto own =
      barracks ? std::dynamic_pointer_cast<BarracksData>(barracks->BuildingData()) : nullptr;
  return (shared && !shared->trainList.empty()) || (own && !own->trainList.empty());
}

// Room in either queue is enough. The shared manager is asked about footmen only, once its data
// exists; otherwise the barracks must hold fewer units than it may produce, say 19 of 20.
bool canTrain(const Ref<QELBuilding>& barracks) {
  const auto* const own = dynamic_cast<const TrainingBuilding*>(barracks.get());
  auto* const shared = IntegratedTrainingManager::Instance();
  return (shared->Data() && shared->IsArmyCanTrain(AID_Footman)) ||
         (own && own->curUnitNum() < own->unitProduction());
}

// Build time in seconds, so a row with 1 minute and 30 seconds gives 90. No row gives 0, which
// FinishWithGems takes as nothing to wait for.
int buildTime(QELObjectID id) {
  const auto row = Conf::BuildingConfManager::Instance()->GetUpgradeData(id, 0);
  return row ? QELUtility::ConvertToSec(row->buildTimeDay, row->buildTimeHour, row->buildTimeMinute,
                                        row->buildTimeSecond)
             : 0;
}

}  // namespace

// Screens slide in before something on them can be pointed at.
Routine TutRoot::PointInMenu(std::string target) {
  if (mRunningPeopleDialog) mRunningPeopleDialog->HideAll();
  m_PeopleMask->active(true);
  co_await seconds(0.5f);
  m_PeopleMask->active(false);
  // A callback left by an earlier step must not run for a tap on this target.
  mTapCallback = nullptr;
  // The path is taken by value because it is read after a suspension: callers pass temporaries
  // such as shopMenu + "6B-Btn-Army", and a reference to one would dangle by now.
  ApplyOperateMask(target);
}

// Not a coroutine itself: it moves the camera as soon as it is called and hands back the routine
// of PointInMenu. With nothing selected the camera stays put and the confirm button is still
// pointed at.
Routine TutRoot::PointAtPlacement() {
  if (const QELBuilding* const placed = selectedBuilding()) {
    SetCameraPosition(placed->node().position());
  }
  return PointInMenu(confirmBuilding);
}

Routine TutRoot::StepNormal_Init() {
  game().BuildToReplay();
  SnsGameManager::instance()->isLock = false;
  game().ReplayUI->node().active(false);
  Node& camera = QELCamera::instance()->node();
  Ref(camera.get<Camera>())->size = 7.4647f;
  camera.localPosition({18.10208f, 30, -20.391f});
  // Sent last, so that the bounds are applied to the new size and position.
  camera.send("ConstrainToBounds");
  co_await seconds(1);
  ShowText(m_VillagerDialog, "TUT_MSG_V2_01");
}

// Archers, riders and bombers in four columns, too strong for any defence.
void TutRoot::PutEnemyRanks() {
  struct Rank {
    QELObjectID id;
    int x, level;
  };
  for (const Rank& rank : {Rank{AID_Archer, 80, 5}, Rank{AID_Archer, 82, 5},
                           Rank{AID_Cavalry, 84, 5}, Rank{AID_Jakiro, 86, 3}}) {
    // Five units to a column, at y 52, 56, 60, 64 and 68, which makes twenty in all.
    for (int y = 52; y <= 68; y += 4) {
      auto* const unit = dynamic_cast<Army*>(CreateEnemy(rank.id, rank.x, y, rank.level).get());
      if (!unit) continue;
      // The extra health is a hundred times the unit's own total: 50 points bring 5000 more.
      // Damage is multiplied by twenty, from 12 to 240.
      unit->SetExtraTotalHp(unit->totalHP() * 100);
      if (auto* const attack = unit->get<AttackComponent>()) attack->damage(attack->damage() * 20);
    }
  }
}

Routine TutRoot::StepNormal_EnemyAttack() {
  const Ref<ReplaySceneManager> scene = QELCamera::ActiveScene<ReplaySceneManager>();
  // Without a replay scene there is no damage to wait for, so the step is passed over.
  if (!scene) co_return GoNextNormal();
  scene->StartBattle();
  m_PeopleMask->active(false);
  PutEnemyRanks();
  while (scene->overallDamageRatio() < 100) co_await nextFrame();
  co_await seconds(5);
  // Set before the fade starts, so that it is in place when the animation ends. The scenes are
  // changed in that callback, behind the clouds.
  CloudFadeUI::instance()->animEndDelegate = {this, &TutRoot::StepNormal_EnemyAttackEndTransition};
  CloudFadeUI::instance()->FadeIn();
  FlurryManager::Instance()->LogEvent(FlurryManager::FEvent::CutScenesOne);
}

void TutRoot::StepNormal_EnemyAttackEndTransition() {
  game().ReplayToBuild();
  StepNormalPvpBattle();
}

// The player wins the village back with an army that is only lent.
void TutRoot::StepNormalPvpBattle() {
  game().battleChooseUI->CloudFadeInEnd();
  // Stays hidden until StepNormal_HintClickSoldier shows it, so the villager speaks before any
  // troops can be picked.
  game().battleUI->node().active(false);
  // This hero is made up on the spot. LendHero puts him in, and StepNormal_AttackEnemy gives him
  // back with ReturnHero.
  const auto hero = std::make_shared<HeroData>();
  hero->objectID = HID_Centurion;
  hero->level = 5;
  hero->hp = 10000;
  hero->IsAttacker(true);
  hero->defencePos = -1;
  LendHero(hero);
  // The battle scene must be active by now, as the lines below use it straight away.
  const Ref<BattleSceneManager> scene = QELCamera::ActiveScene<BattleSceneManager>();
  const std::pair<QELObjectID, int> army[]{
      {HID_Centurion, 1}, {AID_Cavalry, 25}, {AID_Archer, 15}, {AID_Footman, 20}, {AID_Flamen, 1}};
  int count = 0;
  for (const auto& [id, number] : army) {
    scene->military()[id] = number;
    count += number;
  }
  // The count is 1 + 25 + 15 + 20 + 1 = 62, hero included, and is handed over before the battle
  // starts.
  scene->SetTutorialArmyCount(count);
  scene->StartBattle();
  ShowText(m_VillagerDialog, "TUT_MSG_V2_02");
  // Comes last, so that the clouds open on a battle that is ready.
  CloudFadeUI::instance()->FadeOut();
}

Routine TutRoot::StepNormal_HintClickSoldier() {
  game().battleUI->node().active(true);
  m_PeopleMask->active(true);
  // Gives the interface one frame after it is switched on before a card in it is looked up by
  // path.
  co_await nextFrame();
  ShowText(m_WarriorDialog, "TUT_MSG_V2_03",
           "BattleUIRoot/AnchorBCClip/PanelClip/L0-TroopsGrid/SoldierCard(Camp)(Clone)");
}

Routine TutRoot::StepNormal_AttackEnemy() {
  ShowTextSimple(m_WarriorDialog, "TUT_MSG_V2_04");
  // If there is no battle scene, both waits on it end at once instead of holding up the tutorial.
  const Ref<BattleSceneManager> scene = QELCamera::ActiveScene<BattleSceneManager>();
  while (scene && scene->aliveArmyCount() == 0) co_await nextFrame();
  ShowTextSimple(m_WarriorDialog, "TUT_MSG_V2_05");
  // Ends when the army is used up or everything is destroyed, whichever comes first, so a lost
  // battle carries the tutorial on as well.
  while (scene && scene->totalArmyCount() > 0 && scene->overallDamageRatio() < 100) {
    co_await nextFrame();
  }
  mRunningPeopleDialog->HideAll();
  while (!game().resultUI->node().activeInScene()) co_await nextFrame();  // he can still be called
  // Done before the wait for the village screen, so the lent hero is gone by the time the player
  // is home.
  ReturnHero();
  FlurryManager::Instance()->LogEvent(FlurryManager::FEvent::CutScenesTwo);
  while (!game().buildUI->node().activeInScene()) co_await nextFrame();
  ShowText(m_VillagerDialog, "TUT_MSG_V2_06", {this, &TutRoot::StepNormal_BeginBuildArcherTower});
}

void TutRoot::StepNormal_BeginBuildArcherTower() {
  ShowText(m_VillagerDialog, "TUT_MSG_V2_07", shopButton);
}

// Such steps only build a path and pass on the routine of PointInMenu, where the waiting and the
// marking of the target happen.
Routine TutRoot::StepNormal_ClickDefenseButton() {
  return PointInMenu(shopMenu + "6D-Btn-Defenses");
}

Routine TutRoot::StepNormal_ClickArcherTowerButton() {
  return PointInMenu(shopCards + "BID_ArcherTower");
}

Routine TutRoot::StepNormal_ClickConfirmBuildButton() { return PointAtPlacement(); }

// Waits until the selected building stands; the player can pay for it.
Routine TutRoot::FinishWithGems(int time) {
  if (time <= 0) co_return;
  m_PeopleMask->active(true);
  co_await seconds(0.5f);
  m_PeopleMask->active(false);
  // Held from the start, so the wait keeps to this building even if the selection changes.
  const Ref<QELBuilding> building = selectedBuilding();
  // The callback raises the mask, and nothing here lowers it again. The loop below watches the
  // building and not the button, so it also ends when the build time simply runs out.
  ShowText(m_VillagerDialog, "TUT_MSG_V2_08", operations + "02-FinishNow",
           {this, [this] { m_PeopleMask->active(true); }});
  while (isBuilding(building)) co_await nextFrame();
}

Routine TutRoot::StepNormal_ClickFinishNowButton() {
  co_await FinishWithGems(buildTime(BID_ArcherTower));
  // Needed here too, since FinishWithGems leaves the mask alone when the build time is 0.
  m_PeopleMask->active(true);
  co_await seconds(0.5f);
  const Ref<BuildSceneManager> scene = QELCamera::ActiveScene<BuildSceneManager>();
  // No scene gives an empty list, so the check below covers that as well as a village without
  // barracks, and scene is sure to be set after it.
  const SceneManager::Objects barracks =
      scene ? scene->GetBuilding(BID_Barracks) : SceneManager::Objects();
  if (barracks.empty()) co_return GoNextNormal();
  SetCameraPosition(barracks[0]->node().position());
  // Selects the barracks as a press by the player would. Its operation buttons must be out for the
  // path below, and StepNormal_TrainFootman takes the barracks from the selection.
  scene->OnPress(&barracks[0]->node(), {});
  co_await seconds(1);
  ShowText(m_VillagerDialog, "TUT_MSG_V2_09", operations + "08-Train",
           {this, &TutRoot::GoNextNormal});
}

Routine TutRoot::StepNormal_TrainFootman() {
  constexpr int foodToSpend = 150;
  if (mRunningPeopleDialog) {
    mRunningPeopleDialog->HideAll();
  } else {
    ZVTools::ZVGdb::E("mRunningPeopleDialog is null");
  }
  m_PeopleMask->active(true);
  co_await seconds(0.5f);
  m_PeopleMask->active(false);
  // There are two training screens, and only their root differs here: the card and the finish
  // button have the same names under both.
  const bool shared = IntegratedTrainingManager::IsOn();
  const std::string panel =
      shared ? "UIIntegratedCreator/TabTrain/PanelDisabled/" : "TrainingUIRoot/PanelDisabled/";
  const std::string card = panel + "CardView/12-GO-SoldierCardGrid/SoldierCard(Train)(Clone)";
  if (!Scene::find(card)) game().buildUI->OnTrainingClick();  // the tap did not open it
  mTapCallback = {this, [] {}};
  ApplyOperateMask(card);
  mTargetStays = true;  // taps train troops
  m_Tap2ContinueTip->active(true);
  // With 400 food the target is 250. With 100 it is held at 0 instead of going negative.
  const int target = std::max(player().GetFood() - foodToSpend, 0);
  const Ref<QELBuilding> barracks = selectedBuilding();
  // A full queue has to end the loop too, because the food would then never fall to the target.
  while (player().GetFood() > target && canTrain(barracks)) {
    // The number counts down with the food: at 400 food and a target of 250 it is 15, at 370 it is
    // 12.
    m_TipLabel->text(
        text::format(LangMappingKeys::TUT_MSG_TIP_01(), {(player().GetFood() - target) / 10}));
    co_await nextFrame();
  }
  // A card that is still held would train more than there is room for: the wait below never ended.
  if (!shared) {
    game().realTrainUI->StopContinuesTap();
  } else if (Node* const held = Scene::find(card)) {
    held->get<QuvUI::BarrackTrainSoldierCard>()->ClearTouch();
  }
  m_Tap2ContinueTip->active(false);
  // Puts back the standing text that the countdown replaced.
  m_TipLabel->key("Tutorial_TapToGoOn");
  // The loop below ends when both the shared queue and the barracks' own are empty, however that
  // comes about. The callback only raises the mask.
  ShowText(m_VillagerDialog, "TUT_MSG_V2_10", panel + "btnGrid/10-Btn-FinishNow",
           {this, [this] { m_PeopleMask->active(true); }});
  while (isTraining(barracks)) co_await nextFrame();
  mRunningPeopleDialog->HideAll();
  m_Arrow->active(false);
  // Relies on the value read at the start of the step, so the screen that was used is the one that
  // closes.
  shared ? QuvUI::UIIntegratedCreator::Close() : game().realTrainUI->OnCloseClick();
  co_await seconds(1);
  StepNormal_1_BeginBuildHut();
}

void TutRoot::StepNormal_1_BeginBuildHut() {
  ShowText(m_VillagerDialog, "TUT_MSG_V2_10_2", shopButton);
}

Routine TutRoot::StepNormal_1_ClickResourcesButton() {
  return PointInMenu(shopMenu + "6C-Btn-Resources");
}

Routine TutRoot::StepNormal_1_ClickHutButton() { return PointInMenu(shopCards + "BID_Hut"); }

Routine TutRoot::StepNormal_1_ClickConfirmBuildButton() { return PointAtPlacement(); }

Routine TutRoot::StepNormal_BeginBuildShrine() {
  co_await nextFrame();
  const Ref<BuildSceneManager> scene = QELCamera::ActiveScene<BuildSceneManager>();
  if (scene && scene->GetBuildingCount(BID_Shrine) > 0) {  // there can be only one
    // Jumps to the last entry of the list, past the steps that would build a shrine: with 20
    // entries the index becomes 19. The size is unsigned, so it is made an int before the
    // subtraction.
    mStepIndex = int(mStepFuncs.size()) - 1;
    co_return GoNextNormal();
  }
  ShowText(m_VillagerDialog, "TUT_MSG_V2_12", shopButton);
}

Routine TutRoot::StepNormal_2_ClickArmyButton() { return PointInMenu(shopMenu + "6B-Btn-Army"); }

Routine TutRoot::StepNormal_2_ClickShrineButton() { return PointInMenu(shopCards + "BID_Shrine"); }

Routine TutRoot::StepNormal_2_ClickConfirmBuildButton() { return PointAtPlacement(); }

Routine TutRoot::StepNormal_2_ClickFinishNowButton() {
  co_await FinishWithGems(buildTime(BID_Shrine));
  GoNextNormal();
}

Routine TutRoot::StepNormal_Finish() {
  co_await nextFrame();
  if (const Ref<BuildSceneManager> scene = QELCamera::ActiveScene<BuildSceneManager>()) {
    scene->CancelSelect();
  }
  ShowText(m_VillagerDialog, "TUT_MSG_V2_11");
  // Logged as soon as the last text is up, without waiting for the player to close it.
  FlurryManager::Instance()->LogEvent(FlurryManager::FEvent::TutorialFinished);
}

void TutRoot::StartUnlockWorldBattleEnd() {
  StartInTurn({&TutRoot::StepNormal_UnlockWorldBattle}, attackButton);
}

Routine TutRoot::StepNormal_UnlockWorldBattle() {
  co_await nextFrame();
  ShowText(m_VillagerDialog, "TUT_MSG_V2_UnlockWorldBattle", attackButton);
}

void TutRoot::StartUnlockArcEnd() {
  // The order is fixed because each screen is opened from the one before: the shop, its
  // decorations, then the arch card.
  StartInTurn({&TutRoot::StepNormal_UnlockArch, &TutRoot::StepNormal_ClickDecorations,
               &TutRoot::StepNormal_ClickArch},
              shopButton);
}

Routine TutRoot::StepNormal_UnlockArch() {
  co_await nextFrame();
  ShowText(m_VillagerDialog, "TUT_MSG_V2_UnlockArch", shopButton);
}

Routine TutRoot::StepNormal_ClickDecorations() {
  return PointInMenu(shopMenu + "6F-Btn-Decorations");
}

Routine TutRoot::StepNormal_ClickArch() { return PointInMenu(shopCards + "BID_Arch"); }

// A sequence of a single step. StartInTurn gets the shop button, while the step itself shows a
// text without a target.
void TutRoot::StartNewbieEnd() { StartInTurn({&TutRoot::StepNewbieEnd_Init}, shopButton); }

Routine TutRoot::StepNewbieEnd_Init() {
  co_await nextFrame();
  ShowText(m_VillagerDialog, "TUT_MSG_V2_NEWBIEEND");
}
