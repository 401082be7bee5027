/*
 * Steers the game scene from one mode to the next and decides which panels a mode shows. On start
 * it runs a fixed row of steps that load the home base, close panels, hook up to the session and
 * register the HUDs. A later change goes through SwitchMode, which stores the mode, hands it to
 * the session and sets the panels; the battle HUDs follow when the session calls
 * ChangeModeCompleteDelegate. The mode, the friend's id and the map index are shared state, so the
 * last two must be set before the change that reads them.
 */
#include "game/scenes/QuvGameManager.h"

#include "alliance/guild/GuildInfoData.h"
#include "alliance/war_map/EWarBattleUI.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "base/scene/BuildSceneManager.h"
#include "base_ui/army/SoldierCard_Camp.h"
#include "base_ui/simulators/SimulatorManager.h"
#include "battle/units/Hero.h"
#include "battle_session/hud/BattleChooseUI.h"
#include "battle_session/hud/BattleUI.h"
#include "battle_session/hud/PvPBattleUI.h"
#include "battle_session/replay/ReplayUI.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "boot/login/UpdateCompatUtility.h"
#include "boot/start/ServerConfig.h"
#include "channels/older_stores/GfanProxy.h"
#include "channels/sharing/FlurryManager.h"
#include "channels/sharing/ShareSDKDevParams.h"
#include "config/buildings/TownLimitedConfManager.h"
#include "config/core/GameSettingsConfManager.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Scene.h"
#include "engine/widgets/Slider.h"
#include "game/AtHand.h"
#include "game/effects_and_sound/QelArmyMaterialsUtil.h"
#include "game/layouts/QELDataManager.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/DynamicTextureHelper.h"
#include "game/scenes/QELCamera.h"
#include "l10n/LangMappingKeys.h"
#include "modes/championship_screens/UIChampionshipBattleView.h"
#include "modes/championship_screens/UIChampionshipVsView.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "scripting/QelCsProxy.h"
#include "social/alliance_social/InvitationCodeUI.h"
#include "social/alliance_social/InvitationManager.h"
#include "social/chat/Chat.h"
#include "social/profile/FriendUI.h"
#include "tutorial/RecAchPopBubbleUI.h"
#include "tutorial/TutRoot.h"
#include "ui/hud/BuildUI.h"
#include "ui/hud/CommomUI.h"
#include "ui/hud/ToggleGameobjects.h"
#include "ui/hud/WonderUI.h"

using Conf::GameSettingsConfManager;
using Conf::LangMappingKeys;

DESCRIBE(QuvGameManager, Component) {
  PARTS(commomUI, buildUI, ShopUI, battleUI, realTrainUI, magicTrainUI, resultUI, buildingInfoUI,
        ChatUI, empireAndRankUI, FriendUI, FastLogUI, AnnounceUI, ReplayUI, pvpBattleUI,
        battleChooseUI, gemPrompUI, heroUI, heroSetDefenceUI, heroDefensePostUI);
  HANDLERS(OnClickFeedback);
}

namespace {

// While this holds, the chat stays hidden, the tutorial is declined at once and the ground takes a
// texture of its own if there is one.
bool inReview() { return QuvLua::QelCsProxy::Instance()->InReview(); }

// The town centre's level that allows the first arch.
int unlockLevelOfWorldWar() {
  for (const auto& building : Conf::TownLimitedConfManager::Instance()->townLimitedCfgs) {
    if (building->objectID != BID_Arch) continue;
    // Index 0 stands for level 1. With allowed counts 0, 0, 1 the match comes at index 2, so the
    // result is level 3.
    for (std::size_t i = 0; i < building->allowCounts.size(); ++i) {
      if (building->allowCounts[i]->allowCount == 1) return static_cast<int>(i) + 1;
    }
  }
  // 0 also means "not known yet" to ShowHome, which then asks again at the next start.
  return 0;
}

void tellChannels() {
  const int site = ServerConfig::IntSiteID();
  const bool sharing = site == 200 || site == 201 || site == 300;
  if (GameSettingsConfManager::Instance()->HasShared() && sharing) ShareSDKDevParams::Init();
  if (site == 7) SDKPpsProxy::instance()->analysisEnterGame();
}

}  // namespace

// Without a live manager this logs and still returns the empty reference, so early callers have to
// check it.
Ref<QuvGameManager> QuvGameManager::instance() {
  if (!*live<QuvGameManager>) {
    ZVTools::ZVGdb::L("GameManager is singleton, please add the script to a gameobjec.");
  }
  return *live<QuvGameManager>;
}

void QuvGameManager::onWake() {
  if (*live<QuvGameManager>) {
    ZVTools::ZVGdb::L("GameManager is singleton, please add the script only once!");
  }
  *live<QuvGameManager> = this;
}

// What fails in one step keeps none of the others from being done.
void QuvGameManager::onStart() {
  static constexpr std::pair<const char*, void (QuvGameManager::*)()> steps[] = {
      {"showing the home base", &QuvGameManager::ShowHome},
      {"setting up the panels", &QuvGameManager::HidePanels},
      {"joining the chat", &QuvGameManager::JoinChat},
      {"offering the tutorial", &QuvGameManager::OfferTutorial},
      {"reporting the start", &QuvGameManager::ReportStart},
      {"showing the ground", &QuvGameManager::ChangedMap},
      {"collecting the HUDs", &QuvGameManager::CollectDisplays}};
  // Must be set before the steps run, because OfferTutorial reads it to choose its branch.
  TutRoot::sTutorialMode(TutRoot::IsDue());
  guarded("telling the channel", tellChannels);
  for (const auto& [what, step] : steps) guarded(what, [&] { (this->*step)(); });
}

void QuvGameManager::ShowHome() {
  // A town center that was finished meanwhile asks for it at once.
  if (player().UnlockWorldWarLevel() == 0) player().UnlockWorldWarLevel(unlockLevelOfWorldWar());
  // The camera is told directly here, since the first mode is not reached through SwitchMode.
  QELCamera::instance()->SetGameMode(mCurrentMode);
  const bool playing = !SnsGlobal::instance()->isEditMode;
  ShowHud(playing);
  // In edit mode the player's own base is not loaded, and the HUD stays off as well.
  if (playing) QELDataManager::instance()->LoadFromString(player().BuildData);
}

void QuvGameManager::ShowHud(bool show) {
  buildUI->node().active(show);
  commomUI->node().active(show);
  ChatUI->active(show && !inReview());
}

void QuvGameManager::HidePanels() {
  ShopUI->active(false);
  FriendUI->active(false);
  // This panel is closed through its own handler instead of being switched off from outside.
  empireAndRankUI->node().send("OnCloseClick");
  FastLogUI->active(false);
  ReplayUI->node().active(false);
  battleUI->node().active(false);
  battleChooseUI->Close(true);
}

void QuvGameManager::JoinChat() {
  // Hooked up before the edit mode return, so the session can report a finished change in edit
  // mode too.
  SnsGameManager::instance()->changeModeCompleteDelegate = {
      this, &QuvGameManager::ChangeModeCompleteDelegate};
  if (SnsGlobal::instance()->isEditMode) return;
  CheckChatUIStatus();
  if (player().GuildInfo->HasGuild) SnsGlobal::instance()->JoinChatGuild();
}

void QuvGameManager::OfferTutorial() {
  // Without a due tutorial the start checks for incompatible data instead, and nothing below runs.
  if (!TutRoot::sTutorialMode()) return UpdateCompatUtility::CheckIncompatData();
  buildUI->recAchPopup->Hide(true);  // it came with the HUD
  if (GameSettingsConfManager::Instance()->HasInvitation()) {
    SnsGlobal::instance()->InvitationCodeUi->Init();
  } else {
    showTutorialUI();
  }
  // Gives the answer "no" through the same method that the dialog reports to, so nobody has to
  // press a button.
  if (inReview()) TutRoot::sInstance()->LearnTutorialResult(false);
}

void QuvGameManager::showTutorialUI() {
  askPlayer({TutRoot::sInstance(), &TutRoot::LearnTutorialResult}, LangMappingKeys::TUT_Hint(),
            LangMappingKeys::TUT_Tutorial(), LangMappingKeys::DC_YES(), LangMappingKeys::DC_NO());
}

void QuvGameManager::ReportStart() {
  if (GameSettingsConfManager::Instance()->HasInvitation()) {
    InvitationManager::Instance()->RequireInvitationMessage();
  }
  if (FlurryManager* statistics = FlurryManager::Instance()) statistics->EnterGame();
}

// Of these HUDs only one is seen at a time.
void QuvGameManager::CollectDisplays() {
  using QuvUI::ToggleGameobjects;
  // The displays are added only together with a new toggle; one that exists already keeps its
  // list, and nothing is entered twice.
  if (!ToggleGameobjects::sInstance()) {
    auto* toggle = Ref(Scene::find("UI/InGameUI"))->add<ToggleGameobjects>();
    for (Node* display : {FriendUI.get(), &pvpBattleUI->node(), &battleUI->node(),
                          &ReplayUI->node(), &buildUI->node(), &commomUI->node()}) {
      toggle->AddDisplay(display);
    }
  }
  // The wonder HUD is opened here, beside FriendUI, and needs the toggle from above to exist.
  // ShowPanelsOf relies on it being registered.
  if (!QuvUI::WonderUI::sInstance()) {
    ToggleGameobjects::sInstance()->AddDisplay(&QuvUI::WonderUI::Open(FriendUI->parent())->node());
  }
}

// Runs when the chat is joined and again on each switch to the home base, so the chat follows the
// guild status in the player's data.
void QuvGameManager::CheckChatUIStatus() {
  const bool hasGuild = player().GuildInfo->HasGuild;
  inChat([&](auto& chat) { chat.SetGuildStatus(hasGuild); });
}

void QuvGameManager::OnClickFeedback() {
  if (const Ref<Node>& panel = SnsGlobal::instance()->feedBack) panel->active(true);
}

// Creates nothing itself: it leaves the card's troop and its hero flag with the active battle
// scene. Both are written for every card, so the values of the card before do not linger.
void QuvGameManager::CreateAvatar(SoldierCard_Camp* card) {
  if (!card) return;
  const auto battle = QELCamera::ActiveScene<HighLimitSceneManger>();
  if (!battle) {
    return Log::error("only can create avatar on ui in high limit mode!!!");
  }
  battle->curArmyID(QELObjectID(card->GetItemId()));
  battle->MagicHero(card->MagicHero());
}

// In a war or championship the player is offered to attack his host, and nobody else. Whoever goes
// on into a battle, replay or wonder does not come back to the bracket, either.
static void leaveHost(GameMode toMode) {
  EWar::EWarBattleUI::Close();
  Championship::UIChampionshipBattleView::Close();
  if (toMode != MODE_Build && toMode != MODE_Friend) Championship::UIChampionshipVsView::Close();
}

void QuvGameManager::SwitchMode(GameMode toMode) {
  // While the session is locked the request is dropped and mCurrentMode stays as it was. Callers
  // can compare the mode afterwards to learn whether the change happened.
  if (SnsGameManager::instance()->isLock) return;
  // An empty id during a visit means the next city of the same war, so the war windows stay open.
  // With an id, leaveHost closes them first.
  const bool sameWar = toMode == MODE_Friend && FriendID.empty();  // on to its next city
  if (mCurrentMode == MODE_Friend && !sameWar) leaveHost(toMode);
  if (toMode >= MODE_Build && toMode <= Mode_PetReplay) {
    mCurrentMode = toMode;
    // Written before ChangeGameMode, so that the id is in place when the session starts on the
    // visit.
    if (toMode == MODE_Friend) PlayerManager::instance()->Opponent->GUID = FriendID;
    const bool replay = toMode == MODE_Replay || toMode == Mode_PetReplay;
    const bool editing = toMode == MODE_Build && SnsGlobal::instance()->isEditMode;
    // Replays and the home base in edit mode switch the camera at once. Editing has to, because
    // the session is not asked for that change at all.
    if (replay || editing) QELCamera::instance()->SetGameMode(toMode);
    if (!editing) SnsGameManager::instance()->ChangeGameMode(toMode);
    ShowPanelsOf(toMode);
    // Has to follow ShowPanelsOf, which has just turned the home HUD on for MODE_Build.
    if (editing) ShowHud(false);
    if (toMode == MODE_Build) CheckChatUIStatus();
  }
  QelArmyMaterialsUtil::Instance()->Update3DAvatarMaterial();
  Asset::unloadUnused();
}

// Sets what can be decided before the mode's data is there. For MODE_Battle it hides the build
// HUD, the friend panel, the log and the replay HUD and closes the battle choice, but leaves
// battleUI to ChangeModeCompleteDelegate.
void QuvGameManager::ShowPanelsOf(GameMode mode) {
  const bool home = mode == MODE_Build, visit = mode == MODE_Friend, wonder = mode == Mode_Wonder;
  const bool replay = mode == MODE_Replay || mode == Mode_PetReplay;
  ShopUI->active(false);
  ChatUI->active((home || visit) && !inReview());
  if (visit || wonder || mode == Mode_CustomMap) empireAndRankUI->node().send("OnCloseClick");
  // The toggle shows the wonder HUD in place of its other displays, so the single switches below
  // are skipped.
  if (wonder) {
    FastLogUI->active(false);
    QuvUI::ToggleGameobjects::sInstance()->SetDisplay(&QuvUI::WonderUI::sInstance()->node());
    return;
  }
  buildUI->node().active(home);
  // A PvP battle leaves the friend panel in whatever state it is.
  if (mode != MODE_PVP_Battle) FriendUI->active(visit);
  if (home || replay) {
    battleUI->node().active(false);
    commomUI->node().active(home);
    if (home) pvpBattleUI->node().active(false);
  } else {
    FastLogUI->active(false);
  }
  if (replay) {
    // Visits and custom maps fall through both branches and leave the replay HUD and the battle
    // choice untouched.
    ReplayUI->OpenUI();
  } else if (!visit && mode != Mode_CustomMap) {
    ReplayUI->node().active(false);
    if (!home) battleChooseUI->Close(true);
  }
}

// Reached through the delegate set in JoinChat. Modes without a case here got their panels from
// ShowPanelsOf already.
void QuvGameManager::ChangeModeCompleteDelegate(GameMode mode) {
  switch (mode) {
    case MODE_Battle:
    case Mode_Challenge:
    case Mode_PetDungeon:
    case Mode_PetPvp:
      battleUI->node().active(true);
      battleUI->enabled(true);
      break;
    case MODE_PVP_Battle:
      pvpBattleUI->node().active(true);
      break;
    case MODE_Friend:
      // The leading colons are needed because the member FriendUI hides the class of the same
      // name.
      Ref(FriendUI->get<::FriendUI>())->Init();
      break;
    default:
      break;
  }
}

void QuvGameManager::ChangedMap() {
  // Looked up on first use and kept. Until then SetPetBossMap and SetNormalMap do nothing.
  if (!mMapHelper) mMapHelper = Ref(Scene::find("Terrains"))->get<ZVTools::DynamicTextureHelper>();
  constexpr int reviewMap = 3;
  const bool editing = ZVTools::SimulatorManager::Instance()->IsInVirtualScene();
  // The bar's grandparent is switched, which takes its whole group along. It shows on every ground
  // but 1, and not in a virtual scene.
  commomUI->GoldBar->node().parent()->parent()->active(mMapIndex != 1 && !editing);
  const bool review = inReview() && mMapHelper->HasTexture(reviewMap);
  mMapHelper->SwitchTexture(review ? reviewMap : mMapIndex);
}

// Hides only the normal background; mMapIndex and the chosen texture stay, so SetNormalMap can
// undo it.
void QuvGameManager::SetPetBossMap() {
  if (mMapHelper) mMapHelper->normalBg->active(false);
}

void QuvGameManager::SetNormalMap() {
  if (mMapHelper) mMapHelper->normalBg->active(true);
}

Component* QuvGameManager::GetCustomUI(const Type& type) {
  // The reference points into the cache, so a hit below is stored by the assignment. A miss leaves
  // the entry empty, and the next call searches again.
  Ref<Component>& cached = mCachedUIs[type.name];
  if (cached) return cached;
  const Node* root = Scene::find(cUIRoot);
  // Looks at the direct children of the root only. A missing root gives an empty list and
  // therefore no screen.
  for (Node* screen : root ? root->children() : std::vector<Node*>()) {
    cached = screen->get(type);
    if (cached) break;
  }
  return cached;
}
