/*
 * Runs the HUD of the player's own base. onStart takes hold of the player's data, and onFrame then
 * turns its update flags into texts, counts gained experience up step by step and refreshes times
 * and badges at a slower pace. Achievement hints are worked out from configuration rows and the
 * player's progress. The click handlers open other windows, most of them after handing over
 * current resources, a tab or a building.
 */
#include "ui/hud/BuildUI.h"

#include "alliance/war/EWarUIController.h"
#include "alliance/war_map/EWarBattleMap.h"
#include "alliance/war_preparation/CustomMapUIController.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "base/buildings/Shrine.h"
#include "base/buildings/TownCenter.h"
#include "base/scene/BuildSceneManager.h"
#include "base/training/TrainingBuilding.h"
#include "base_ui/army/UILegionManager.h"
#include "base_ui/shared_training/IntegratedTrainingManager.h"
#include "base_ui/shared_training/UIIntegratedCreator.h"
#include "base_ui/training/TrainingUI.h"
#include "battle_session/hud/BattleChooseUI.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/modes/AchievementConfManager.h"
#include "config/modes/AcvBaseConf.h"
#include "engine/anim/ClipPlayer.h"
#include "engine/object/Scene.h"
#include "engine/time/Clock.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Slider.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/QELUtility.h"
#include "game/effects_and_sound/QuvMusicManager.h"
#include "game/map/MapManager.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/QELAchievementData.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/QuvGameManager.h"
#include "game/scenes/SceneManager.h"
#include "heroes/data/HeroSoulManager.h"
#include "heroes/screens/HeroUI.h"
#include "heroes/screens/UIHeroGainView.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "inventory/blessings/BlessingUI.h"
#include "l10n/LangMappingKeys.h"
#include "modes/ActivitiesUI.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "pet_modes/UIPetEntrance.h"
#include "scripting/LuaBugDefine.h"
#include "scripting/QelCsProxy.h"
#include "shop/window/ShopUI.h"
#include "social/profile/AnnounceLog.h"
#include "social/profile/HelpLog.h"
#include "social/profile/PlayerAvatar.h"
#include "tutorial/QelTutorialManager.h"
#include "tutorial/QelTutorialSkeletonUI.h"
#include "tutorial/RecAchPopBubbleUI.h"
#include "tutorial/TutRoot.h"
#include "ui/above_objects/BriefInfo.h"
#include "ui/controls/UIButtonEx.h"
#include "ui/events/PlayerAvatarEvent.h"
#include "ui/hud/LevelupAnimation.h"
#include "ui/hud/PromptToggle.h"
#include "ui/texts_and_pictures/UILabelEx.h"
#include "ui/windows/NewUIManager.h"
#include "ui/windows/OpenScreen.h"

DESCRIBE(BuildUI, Component, ZVTools::IEventMessage) {
  PARTS(LevelTxt, ExpBar, LevelIcon, NameTxt, WorkerNumTxt, GemNumTxt, ReputePointTxt, ExpolitTxt,
        PlayerPositionTxt, IconExploit, BGExploit, battleChooseUI, shopUI, lblShieldTime, Shield,
        OptionUI, achievementTip, completeNumTxt, recAchPopup, NewsUI, LogTips, LogTipNum, fedTips,
        Btn_Blessing, btnOpenBag, btnTraining, share, updateTime, expUpdateTime, PlayerAvatarPanel,
        goAsyncRoot, goNewHint);
  HANDLERS(OnOpenAvatarPanelHandler, OnClickBuild, OnClickBattle, OnClickBattleMessageBoxHandle,
           OnClickRank, OnClickGuildOpen, OnActivitiesClick, OnAchievementClick, OnClickOption,
           OnNewsClick, OnStrategyClick, OnShieldClick, OnBtnDiamondClick, OnBtnWorkerClick,
           OnBagClick, OnArmyClick, OnTrainingClick, OnClickLieMing, OnCustomMapClick,
           OnTutorialClick, OnUpdateLanguage);
}

using Conf::LangMappingKeys;

// onStart and onDestroy both walk this list, so what is added is also removed; OnEventReceived
// compares against the same names.
static const char* const soulEvents[] = {"Compound", "BuyHero", "ShowHint"};

void BuildUI::onStart() {
  const PlayerManager* const player = PlayerManager::instance();
  // ptrPlayerData stays empty on this way out, which also makes onFrame do nothing.
  if (!player || !ownCity()) return enabled(false);  // nobody is at home
  ptrPlayerData = player->Player;
  achievementTip->active(false);
  LogTips->active(false);
  // Begins at the present total, so the bar counts only what is gained from now on.
  expCur = float(ptrPlayerData->GetExp());
  ShowExp();
  OpenBlessingUI();
  for (const char* name : soulEvents) ZVTools::ZVEventManager::Instance()->AddEvent(name, this);
  // Each is a matter of its own: the HUD works without one that fails.
  guarded("showing the player's portrait", [&] { ShowAvatar(); });
  guarded("opening the entrances of alliance wars", [&] { OpenAllianceWars(); });
  guarded("opening the entrance of pets", [] { QelPet::UIPetEntrance::Open(); });
  guarded("preparing the wings of heroes", [&] { SetHeroWings(); });
  guarded("looking for hints of hero souls",
          [] { QuvData::HeroSoulManager::Instance()->CheckHints(); });
  CheckAchievemnet();
}

void BuildUI::OpenAllianceWars() {
  const auto war = Conf::GameSettingsConfManager::Instance()->GetRuntimeConfig(
      Conf::GameSettingsConfManager::cKeyHasEWar);
  // A missing setting counts as open; only a value below 1 keeps this entrance shut.
  if (!war || war->IntVal() >= 1) {
    EWar::EWarUIController::Open(btnTraining->node().parent());
  }
  EWar::CustomMapUIController::Open(LogTips->parent());
}

void BuildUI::ShowAvatar() {
  avatar = PlayerAvatar::NewInstance(PlayerAvatarPanel, ptrPlayerData->avatar,
                                     ptrPlayerData->avatar_frame);
  // The portrait is optional: later uses of avatar test it again.
  if (!avatar) return;
  avatar->SetUnLock(true);
  avatar->EnableClick(true);
  avatar->AddEventListener(PlayerAvatarEvent::Click, {this, &BuildUI::OnOpenAvatarPanelHandler});
}

void BuildUI::onDestroy() {
  if (avatar) {
    // The listener is named by the same object and method as in ShowAvatar, so that it can be
    // matched.
    avatar->RemoveEventListener(PlayerAvatarEvent::Click,
                                {this, &BuildUI::OnOpenAvatarPanelHandler});
  }
  for (const char* name : soulEvents) ZVTools::ZVEventManager::Instance()->RemoveEvent(name, this);
}

void BuildUI::onEnable() {
  ShowRecAchPopup();
  if (share) share->active(Conf::GameSettingsConfManager::Instance()->HasShared());
}

void BuildUI::onDisable() {
  if (recAchPopup) recAchPopup->Hide(true);
  // Both flags belong to the popup that has just been hidden.
  showCompleteTips = false;
  showTips = false;
}

// Writes level and bar from expCur, the total that is being counted up, not from the player's real
// total. The level is returned so that CountExp can notice a change.
int BuildUI::ShowExp() {
  float ratio = 0;
  const int level = QELUtility::PlayerExp2Level(static_cast<int>(expCur), ratio);
  LevelTxt->text(std::to_string(level));
  ExpBar->value(ratio);
  return level;
}

void BuildUI::onFrame() {
  if (!ptrPlayerData) return;
  ShowChange();
  ShowExploits();
  expDeltaTime += Clock::frameTime();
  const Ref<LevelupAnimation> levelUp = SnsGlobal::instance()->levelupAnimation;
  // Counting rests while the level-up animation is visible. The time goes on adding up meanwhile,
  // so the next step follows as soon as it is hidden.
  if (expDeltaTime > expUpdateTime && !(levelUp && levelUp->node().active())) {
    expDeltaTime = 0;
    CountExp();
  }
  deltaTime += Clock::frameTime();
  if (deltaTime > updateTime) {
    deltaTime = 0;
    ShowTimesAndBadges();
  }
}

// One change a frame; the others keep their flags.
void BuildUI::ShowChange() {
  PlayerData& player = *ptrPlayerData;
  // The test itself clears the flag, and a hit skips the tests below it. With gems and avatar both
  // flagged, gems are written in this frame and the avatar in the next.
  if (std::exchange(player.NeedUpdateNickNameUI, false)) {
    NameTxt->text(player.GetNickName());
    for (HeroName* const label : Scene::all<HeroName>()) label->name(player.GetNickName());
  } else if (std::exchange(player.NeedUpdateExpUI, false)) {
    // No experience is waiting, so no count begins; the flag is already cleared.
    if (player.ExpBK == 0) return;
    inAddExp = true;
    // Splits the waiting amount into equal steps: 100 points with an ExpStepNum of 10 would make
    // steps of 10.
    expStep = player.ExpBK / ExpStepNum;
    // The level before counting, against which CountExp compares.
    levelBk = float(QELUtility::PlayerExp2Level(static_cast<int>(expCur)));
    // A running icon animation is not started over.
    if (LevelIcon && !LevelIcon->playing()) LevelIcon->play();
  } else if (std::exchange(player.NeedUpdateGemUI, false)) {
    GemNumTxt->text(std::to_string(player.GetGem()));
  } else if (std::exchange(player.NeedUpdateAcheivePointUI, false)) {
    // The blessing button is checked again together with the achievement points.
    OpenBlessingUI();
    ReputePointTxt->text(std::to_string(player.GetAcheivePoint()));
  } else if (std::exchange(player.NeedUpdateWAcheivePointUI, false)) {
    ExpolitTxt->text(std::to_string(player.GetWAcheivePoint()));
  } else if (std::exchange(player.NeedUpdateWLevelUI, false)) {
    const int rank = player.GetWLevel();
    // Ranks count from 0 and the keys from 1, so rank 0 uses POSITION_POSITION_1. A negative rank
    // means none and gets an empty key.
    const std::string key = "POSITION_POSITION_" + std::to_string(rank + 1);
    PlayerPositionTxt->key(rank < 0 ? "" : key);
  } else if (std::exchange(player.NeedUpdatePlayerAvatarIcon, false)) {
    if (avatar) avatar->ChangeAvatar(player.avatar);
  } else if (std::exchange(player.NeedUpdatePlayerAvatarFrame, false)) {
    if (avatar) avatar->ChangeAvatarFrame(player.avatar_frame);
  }
}

void BuildUI::ShowExploits() {
  const Ref<BuildSceneManager> home = ownCity();
  const Ref<TownCenter> town = home ? home->townCenter() : nullptr;
  // Without a home or a town center the level counts as 1. This is asked anew in each frame, so an
  // upgrade shows without a flag.
  const bool show = (town ? town->level() : 1) >= ptrPlayerData->UnlockWorldWarLevel();
  BGExploit->node().active(show);
  IconExploit->node().active(show);
  ExpolitTxt->node().active(show);
  PlayerPositionTxt->node().active(show);
}

// Moves one step from the waiting amount to the shown total and ends once it passes the real one.
// From 100 to 150 in steps of 10, the sixth step reaches 160 and is set back to 150.
void BuildUI::CountExp() {
  if (!inAddExp) return;
  PlayerData& player = *ptrPlayerData;
  expCur += expStep;
  player.ExpBK -= expStep;
  if (expCur > float(player.GetExp())) {
    expCur = float(player.GetExp());
    // Drops what rounding may have left in the waiting amount.
    player.ExpBK = 0;
    inAddExp = false;
  }
  const int level = ShowExp();
  if (level == static_cast<int>(levelBk)) return;
  // Needs the old level, so it comes before levelBk is overwritten. A step across several levels
  // is logged as one change.
  SnsGlobal::instance()->LogLevelUp(static_cast<int>(levelBk), level);
  levelBk = float(level);
  run(PlayLevelUpAnim(level));
}

// Takes the level by value and uses no member of the HUD, so nothing here depends on its state
// after the wait.
Routine BuildUI::PlayLevelUpAnim(int level) {
  co_await seconds(1.5f);
  // Looked up after the wait, not before it, so that the animation is the one present then. The
  // sound plays even without one.
  const Ref<LevelupAnimation> animation = SnsGlobal::instance()->levelupAnimation;
  if (animation) animation->Play(level);
  QuvMusicManager::instance()->PlaySE("05-LevelUp");
}

void BuildUI::ShowTimesAndBadges() {
  const int left = ptrPlayerData->GetShieldTime() - serverNow();
  // A pending update of the shield's end goes before the remaining time, which is shown only while
  // above 0.
  lblShieldTime->text(ptrPlayerData->WaitUpdateShieldEndTimeUI ? LangMappingKeys::IRT_CHK_WAIT()
                      : left > 0                               ? QELUtility::ConvertToString(left)
                                                               : LangMappingKeys::IRT_NONE());
  const int unread = PlayerManager::instance()->CheckAllLogTipsCount();
  LogTips->active(unread > 0);
  // At 0 the badge is hidden, so its old number need not be cleared.
  if (unread > 0) LogTipNum->text(std::to_string(unread));
  if (fedTips) fedTips->OnInitToggle();
  // The unread count is refreshed only while the options window can be seen.
  if (OptionUI && OptionUI->activeInScene()) OptionUI->get<::OptionUI>()->ShowUnread();
}

// Opens no window: it shows or hides the button, depending on whether blessings are open.
void BuildUI::OpenBlessingUI() { Btn_Blessing->active(BlessingItemManager::Instance()->IsOpen()); }

static std::shared_ptr<Conf::RecAchievementConf> recommended() {
  const auto& rows = Conf::AchievementConfManager::Instance()->cnf_recachievement_cnfs;
  const PlayerManager* const player = PlayerManager::instance();
  if (!player) return nullptr;
  // A negative index becomes a huge unsigned number and fails the range test below, so -1 gives no
  // row.
  const auto i = static_cast<std::size_t>(player->curRecAchieveIndex);
  return i < rows.size() ? rows[i] : nullptr;
}

static bool isReached(const Conf::RecAchievementConf& row) {
  // Uses the player manager untested: the rows passed in come from recommended(), which returns
  // none without it. An achievement without a progress entry counts as not reached.
  const auto* const progress = PlayerManager::instance()->recAchievements.find(row.id);
  return progress && (*progress)->CurrentValue >= row.completeValue;
}

void BuildUI::ShowRecAchPopup() {
  const auto row = recommended();
  if (!enabled() || TutRoot::sTutorialMode() || !row) return;
  if (isReached(*row)) {
    recAchPopup->Show(LangMappingKeys::NAMEQUEST_COMPLETE());
    showCompleteTips = true;
    // A reached goal also counts for the badge, so its number is worked out again.
    CheckAchievemnet();
  } else {
    recAchPopup->Show(
        text::format(LangMappingKeys::GetString(row->description), {row->completeValue}));
    showTips = true;
  }
}

// The popup holds finished text, so it has to be filled again in the new language.
void BuildUI::OnUpdateLanguage() { ShowRecAchPopup(); }

// Counts achievements with a reward waiting, at most one for each row, plus the recommended one if
// it is reached. It needs the player manager to exist.
int BuildUI::RewardsToTake() {
  static constexpr int allSteps = 3;
  int count = 0;
  for (const auto& row : Conf::AchievementConfManager::Instance()->cnf_achievement_cnfs) {
    const auto* const progress = PlayerManager::instance()->achievements.find(row->id);
    // Rows without progress or with their three steps done have nothing to give.
    if (!progress || (*progress)->CompletedStep == allSteps) continue;
    const std::vector<int>& targets = row->CompleteValue();
    const auto step = static_cast<std::size_t>((*progress)->CompletedStep);
    // CompletedStep is the index of the next target. With targets 10, 50 and 100, one completed
    // step and a value of 60, 60 >= 50 counts; a value of 120 still counts once. A step past the
    // list has the target 0.
    if ((*progress)->CurrentValue >= (step < targets.size() ? targets[step] : 0)) ++count;
  }
  const auto next = recommended();
  return count + (next && isReached(*next) ? 1 : 0);
}

void BuildUI::CheckAchievemnet() {
  const int count = RewardsToTake();
  achievementTip->active(count > 0);
  if (count > 0) completeNumTxt->text(std::to_string(count));
}

void BuildUI::UpdateWorkerNum(int pre, int post) {
  WorkerNumTxt->text(std::to_string(pre) + "/" + std::to_string(post));
}

void BuildUI::ShowAsyncAnim(bool bShow) {
  if (goAsyncRoot) goAsyncRoot->active(bShow);
}

void BuildUI::SetHeroWings() {
  const Ref<HeroUI> heroes = QuvGameManager::instance()->heroUI;
  // Without the skin control there is nothing to set up.
  if (heroes && heroes->ckSkins) heroes->SetSkinsUis();
}

void BuildUI::OnOpenAvatarPanelHandler(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  NewUIManager::Instance()->CreateNewUI(NewUIManager::NewUIType::TypePlayerAvatar);
}

void BuildUI::OnEventReceived(const std::string& evtName, const Value& args) {
  // The argument serves as a switch: a value shows the hint, none hides it.
  if (evtName == "ShowHint") goNewHint->active(!args.isNone());
  if (evtName == "BuyHero" || evtName == "Compound") {
    // The name goes along, so the window can tell a bought hero from a compounded one.
    QuvUI::UIHeroGainView::Open(args.as<std::shared_ptr<HeroData>>(), evtName);
  }
}

// Hands the shop the amounts of this moment. Handlers that want a certain section call this first
// and choose the section afterwards.
void BuildUI::OpenShop(::ShopUI& shop) {
  shop.Init(ptrPlayerData->GetGem(), ptrPlayerData->GetGold(), ptrPlayerData->GetFood(),
            ptrPlayerData->GetIron());
}

void BuildUI::OnClickBuild() { OpenShop(*shopUI); }

void BuildUI::OnClickBattle() {
  PlayerManager::instance()->CheckTutDungeon();
  // With an army this takes the same path as a confirmed message box.
  if (ownCity()->HasArmy()) return OnClickBattleMessageBoxHandle(true);
  showRedTip(LangMappingKeys::SCM_NOARMY());
}

void BuildUI::OnClickBattleMessageBoxHandle(bool ret) {
  if (ret) {
    battleChooseUI->node().active(true);
    battleChooseUI->Init();
  }
  // Cleared for either answer, so no earlier challenge stays set.
  SnsGameManager::instance()->nChallengeCfg = nullptr;
}

// Several buttons share this window and differ in the tab; it is returned for callers with more to
// do.
static Ref<EmpireAndRankUI> openAlliance(EmpireAndRankUI::TabGroup tabs) {
  const Ref<EmpireAndRankUI> window = QuvGameManager::instance()->empireAndRankUI;
  window->Init(tabs);
  return window;
}

void BuildUI::OnClickRank() { openAlliance(EmpireAndRankUI::TabGroup::Rank); }

void BuildUI::OnClickGuildOpen() { openAlliance(EmpireAndRankUI::TabGroup::Mail); }

void BuildUI::OnActivitiesClick() { ActivitiesUI::Open(); }

void BuildUI::OnAchievementClick() {
  openAlliance(EmpireAndRankUI::TabGroup::Achievement)->SetCompletedAchievementAndTask(1, 0);
  // The popup's hint has served its purpose once the list is open.
  recAchPopup->Hide(true);
}

void BuildUI::OnClickOption() { Ref(OptionUI->get<::OptionUI>())->Display(); }

void BuildUI::OnNewsClick() { Ref(NewsUI->get<AnnounceLog>())->Display(); }

void BuildUI::OnStrategyClick() {
  // The help window is reached through the options window and may be absent.
  const Ref<Node> help = Ref(OptionUI->get<::OptionUI>())->helpUI;
  if (help) Ref(help->get<HelpLog>())->Display(HelpLog::HelpEnum::Strategy);
}

void BuildUI::OnShieldClick() {
  ::ShopUI* const shop = QuvGameManager::instance()->ShopUI->get<::ShopUI>();
  // This shop comes from the game manager, not from the shopUI that the other handlers use.
  OpenShop(*shop);
  shop->OnShieldClick();
}

void BuildUI::OnBtnDiamondClick() {
  auto* const scripts = QuvLua::QelCsProxy::Instance();
  // A scripted store takes the place of the built-in shop, which then stays closed.
  if (scripts->HasLuaInAppStore() > 0) return scripts->OpenLuaInAppStore();
  OpenShop(*shopUI);
  shopUI->OnTreasureClick();
}

void BuildUI::OnBtnWorkerClick() {
  OpenShop(*shopUI);
  shopUI->OnResourcesClick();
}

void BuildUI::OnBagClick() {
  const Ref<Shrine> shrine = QELCamera::ActiveScene()->shrine();
  if (!shrine) return;
  const Ref<HeroUI> heroes = QuvGameManager::instance()->heroUI;
  heroes->Init(shrine);
  const auto& slots = shrine->slotHeroList();
  const int first = slots.empty() ? -1 : int(slots[0]);
  // An empty list and a first slot of -1 both lead to the mercenary. Init comes before this, as
  // the window needs its shrine first.
  heroes->GoToSub(first == -1 ? int(HID_Mercenary) : first);
  heroes->LaterSetAvatarUi();
}

// A building that is being moved goes back to where it stood.
static void cancelMove(QELBuilding& building) {
  // The building is sent back before the map graph is updated with its old area.
  building.node().send("CancelMove");
  MapManager::instance()->UpdateGraph(&building, building.OldBuildingRect(), true);
}

void BuildUI::OnArmyClick() { QuvUI::UILegionManager::Open(); }

void BuildUI::OnTrainingClick() {
  const Ref<BuildSceneManager> home = ownCity();
  // Done ahead of the branch below, so it applies to both kinds of training window.
  if (QuvLua::LuaBugDefine::FixedOverlapWhenTrain > 0) home->CancelSelect();
  // The integrated window takes no barracks, so the search for one and the cancelling of moves are
  // skipped.
  if (IntegratedTrainingManager::IsOn()) {
    using QuvUI::UIIntegratedCreator;
    UIIntegratedCreator::Open(UIIntegratedCreator::IntegratedTab::Train);
    return;
  }
  if (const Ref<Node> selected = home->Selected()) {
    home->CancelBuild();
    // Tested again in case CancelBuild has taken the node away.
    QELBuilding* const building = selected ? selected->get<QELBuilding>() : nullptr;
    // Only a building in the middle of a move has an old place to return to.
    if (building && building->operateState() == QELBuilding::OperateState::Moved) {
      cancelMove(*building);
    }
  }
  for (const auto& building : home->selectVolList()) cancelMove(*building);
  TrainingBuilding* const barracks = BestBarracks();
  // By now the moves are already cancelled, even though no window opens.
  if (!barracks) {
    showTip(LangMappingKeys::WM_WM_BARRACKS_UPDATEING());
    return;
  }
  QuvGameManager::instance()->realTrainUI->Init(barracks);
  // Scene and home each get the selection before the building's controls are refreshed for it.
  QELCamera::ActiveScene()->Selected(&barracks->node());
  home->Select(&barracks->node());
  home->UpdateBuildingOperate();
}

// The highest that is not being upgraded.
TrainingBuilding* BuildUI::BestBarracks() {
  TrainingBuilding* best = nullptr;
  for (const Ref<QELObject>& one : QELCamera::ActiveScene()->GetBuilding(BID_Barracks)) {
    // The list holds general objects; those that are no training buildings are passed over.
    auto* const barracks = dynamic_cast<TrainingBuilding*>(one.get());
    if (!barracks || barracks->State() == STATE_Upgrade) continue;
    // Strictly higher, so the first of equals stays: of levels 5 (upgrading), 4 and 4, the first 4
    // wins. Null means that none is free.
    if (!best || barracks->level() > best->level()) best = barracks;
  }
  return best;
}

void BuildUI::OnClickLieMing() {
  const Ref<NewBaseUI> panel =
      NewUIManager::Instance()->CreateNewUI(NewUIManager::NewUIType::TypeBlessing);
  // The manager returns the general window type, and init belongs to the blessing window.
  if (auto* const blessing = dynamic_cast<BlessingUI*>(panel.get())) blessing->init();
}

void BuildUI::OnCustomMapClick() { EWar::EWarBattleMap::Open(screenLayer()); }

void BuildUI::OnTutorialClick() {
  QelTut::QelTutorialSkeletonUI::Open<QelTut::QelTutorialSkeletonUI>(
      QelTut::QelTutorialManager::Instance()->Data(), "QelTutorialSkeletonUI",
      Scene::find("UI/myChat/Camera/AnchorLeft"));
}
