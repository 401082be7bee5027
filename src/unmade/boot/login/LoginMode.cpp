/*
 * Leads the player from the start screen into the game, as a state machine driven by onFrame. Game
 * data, an account window if the settings want one, and the choice of a server come first.
 * StartLogin then sets LoginInit, and from there RunState sends the request of the current state
 * and moves to a waiting state, which OnReply or a callback leaves for the next request. When the
 * bar has reached 100, Enter loads the game's scene.
 */
#include "unmade/boot/login/LoginMode.h"

#include "alliance/ladder/LadderConfgData.h"
#include "api/alliance/GetUpwardConfigEvent.h"
#include "api/base/SetAndDeleteBuildDatas.h"
#include "api/player/GetAllMissionsEvent.h"
#include "api/player/GetRoleVatEvent.h"
#include "base/resources/ProductiveManager.h"
#include "boot/accounts/PlayerBindingManager.h"
#include "boot/login/DTLoginEvent.h"
#include "boot/login/GetServerTSEvent.h"
#include "boot/login/LoginTaskManager.h"
#include "boot/login/SelectServerUI.h"
#include "boot/login/TaskLoadServerConfs.h"
#include "boot/start/GameDataLoader.h"
#include "boot/start/ServerConfig.h"
#include "channels/sharing/ShareSDKDevParams.h"
#include "config/assets/GameSettingAssets.h"
#include "config/core/GameSettingsConfManager.h"
#include "engine/object/Scene.h"
#include "engine/widgets/Widgets.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "inventory/items/ItemDataManager.h"
#include "modes/alliance_challenges/GetChallengeData.h"
#include "modes/campaign/RequestAllData.h"
#include "net/requests/AskBackend.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGlobal.h"
#include "ui/texts_and_pictures/DynamicStrokeFont.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/UISingletonManager.h"

DESCRIBE(LoginMode, LoginScene) {}

static Conf::GameSettingsConfManager& Toggles() {
  return *Conf::GameSettingsConfManager::Instance();
}

void LoginMode::onStart() {
  LoginScene::onStart();
  // Registered before anything is requested, so that no reply comes without a listener.
  ZVSnsProxy::Instance()->addListener({this, &LoginMode::snsReceived});
  GameDataLoader::RequestGameData({this, &LoginMode::CheckUser});
  setVersion(false);
  UISingletonManager::Instance()->Singleton<UIDynamicFontPlugins>();
}

void LoginMode::onDestroy() {
  // Keeps the end of the scene from asking for a proxy that does not exist.
  if (ZVSnsProxy::IsCreated()) ZVSnsProxy::Instance()->removeListener(Owner(this));
}

// At the start, with checked false, the version shows in any case; once the server list has come,
// HasVersion decides.
void LoginMode::setVersion(bool checked) {
  txtVersion->node().active(!checked || Toggles().HasVersion());
  txtVersion->text(PrefabAssets::Instance()->version);
}

void LoginMode::CheckUser() {
  // Both ways lead to SelectServer: directly, or through the account window and LoginOver.
  if (!Toggles().NewBinding()) return SelectServer();
  selectServerUI->node().active(false);
  const Ref<PlayerBindingManager> accounts = PlayerBindingManager::instance();
  accounts->OpenLogin();
  accounts->bindingOver = {this, &LoginMode::LoginOver};
}

void LoginMode::LoginOver() {
  PlayerBindingManager::instance()->CloseLogin();
  SelectServer();
}

void LoginMode::SelectServer() {
  selectServerUI->node().active(true);
  // onFrame stands still in this state, until the server window calls StartLogin.
  loginStatus = LoginStatus::LoginSelectServer;
  askForListeners(requestWith<GetVirtualServersEvent>());
}

// The reply reaches OnReply, which opens the account window.
void LoginMode::checkBinding() { askForListeners(requestWith<CheckBindingEvent>()); }

void LoginMode::StartLogin() {
  ShowProgress();
  loginStatus = LoginStatus::LoginInit;
  *DTLoginEvent::IsLogined = true;
}

void LoginMode::onFrame() {
  if (loginStatus == LoginStatus::LoginNone || loginStatus == LoginStatus::LoginSelectServer)
    return;
  RunState();
  MoveBar();
  // Tested again each frame, so an open feedback window only delays the change of scene.
  if (loginPercent == 100 && !IsFeedbackOpen()) Enter();
}

void LoginMode::Enter() {
  // Stops onFrame, so that Enter does not run a second time while the scene loads.
  loginStatus = LoginStatus::LoginNone;
  const Ref<SnsGlobal> global = SnsGlobal::instance();
  if (global->DebugPanel) global->DebugPanel->node().active(global->isEditMode);
  Scene::load("2dtest");
}

// Each request has a state of its own, followed by the one that waits for the reply.
void LoginMode::RunState() {
  using S = LoginStatus;
  // Marks for the bar, which go into percentMax; a state without an entry keeps the last one. They
  // rise along the path the login takes, not along the enum: the upwards configuration, at 46,
  // comes before the accelerate items, at 52, though the enum's description lists it after them.
  static const std::map<S, int> percents = {{S::LoginInit, 0},
                                            {S::LoginWaitGD, 1},
                                            {S::LoginWaiting, 10},
                                            {S::LoginWaitSocket, 20},
                                            {S::LoginGetItems, 25},
                                            {S::LoginWaitGetItems, 30},
                                            {S::LoginGetUserData, 40},
                                            {S::LoginWaitGetUserData, 45},
                                            {S::LoginGetUpwardsConfig, 46},
                                            {S::LoginWaitGetUpwardsConfig, 50},
                                            {S::LoginGetAccelerateItems, 52},
                                            {S::LoginWaitAccelerateItems, 55},
                                            {S::LoginGetMapData, 60},
                                            {S::LoginWaitGetMapData, 70},
                                            {S::LoginGetMissionData, 75},
                                            {S::LoginWaitMissionData, 81},
                                            {S::LoginGetNewerMissionData, 83},
                                            {S::LoginWaitNewerMissionData, 86},
                                            {S::LoginGetSinglePlayData, 88},
                                            {S::LoginWaitSinglePlayData, 90},
                                            {S::LoginComplete, 100}};
  const S now = loginStatus;
  if (const auto percent = percents.find(now); percent != percents.end()) {
    percentMax = percent->second;
  }
  // Relies on each waiting state having the number right after its request, as LoginWaitGetItems
  // after LoginGetItems. A new state put between such a pair would break it.
  const auto wait = [&] { loginStatus = S(static_cast<int>(now) + 1); };
  switch (now) {
    case S::LoginInit:
      // Set by name and not through wait, as LoginWaitGD is listed after LoginInit.
      loginStatus = S::LoginWaiting;
      askForListeners(requestWith<DTLoginEvent>());
      break;
    case S::LoginWaiting:
      CountDown();
      break;
    case S::LoginGetItems:
      // Comes before the request, here and in the cases below. Otherwise a reply given at once
      // would have its new state overwritten, and while the state stayed the same each frame would
      // ask again.
      wait();
      ItemDataManager::Instance()->getItemsFromServerByUID(player().GUID,
                                                           {this, &LoginMode::onLoadItemComplete});
      break;
    case S::LoginGetUserData:
      wait();
      askForListeners(requestWith<GetRoleVatEvent>(true));
      break;
    case S::LoginGetAccelerateItems:
      wait();
      ProductiveManager::Instance()->GetAccelerateItemsFromServer(
          {this, &LoginMode::LoadAccelerateItems});
      break;
    case S::LoginGetUpwardsConfig:
      wait();
      askForListeners(requestWith<GetUpwardConfigEvent>());
      break;
    case S::LoginGetMapData:
      wait();
      askForListeners(requestWith<GetAllBuildDataEvent>(true));
      break;
    case S::LoginGetMissionData:
      wait();
      askForListeners(requestWith<GetAllMissionsEvent>());
      break;
    case S::LoginGetNewerMissionData:
      wait();
      askForListeners(requestWith<GetAllNewerMissionsEvent>());
      break;
    case S::LoginGetSinglePlayData:
      wait();
      CommonSnsEvent::Send<SinglePlayEvents::RequestAllData>();
      break;
    default:
      break;
  }
}

// Ends the wait for the items: the player gets those the manager holds before user data is asked
// for.
void LoginMode::onLoadItemComplete(int /*result*/) {
  player().itemData = ItemDataManager::Instance()->SelfData();
  loginStatus = LoginStatus::LoginGetUserData;
}

void LoginMode::LoadAccelerateItems(int /*result*/) { loginStatus = LoginStatus::LoginGetMapData; }

bool LoginMode::snsReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  OnReply(*evt);
  return true;
}

void LoginMode::OnDeviceLogin(DTLoginEvent& evt) {
  if (!IsLetIn(evt)) return;
  // Must be set before the time is requested, because OnReply loads the tables only in this state.
  loginStatus = LoginStatus::LoginWaitSocket;
  SnsGlobal::instance()->CreateRequestSocket();
  SnsGlobal::instance()->GetLoginServerTime();
}

// What comes next depends on them.
void LoginMode::LoadTables() {
  const Ref<LoginTaskManager> runner = LoginTaskManager::Instance();
  // The callback is in place before RunTasks, so even a task that ends at once is noticed.
  runner->Init(nullptr, {this, &LoginMode::OnTablesLoaded});
  runner->AddTask(std::make_shared<TaskLoadServerConfs>());
  runner->RunTasks();
}

void LoginMode::OnTablesLoaded(const std::shared_ptr<LoginTask>& task) {
  if (task->failed()) return TellFailure();
  // Read only now, after the tables have loaded. Without an item system the login skips that
  // request, and the mark for the bar goes from 20 straight to 40.
  loginStatus =
      Toggles().hasItemSystem() ? LoginStatus::LoginGetItems : LoginStatus::LoginGetUserData;
}

// Tells replies apart by their dynamic type, and the first match wins. In the login itself, a
// branch usually takes over the data and then names the state that sends the next request. An
// event of another type changes nothing here.
void LoginMode::OnReply(ZVSnsEvent& evt) {
  using S = LoginStatus;
  PlayerManager& manager = *PlayerManager::instance();
  if (auto* servers = dynamic_cast<GetVirtualServersEvent*>(&evt)) {
    servers->getData();
    // The window gets StartLogin as its callback, so the login proper begins from there and not
    // from this reply.
    selectServerUI->Init({this, &LoginMode::StartLogin},
                         std::static_pointer_cast<GetVirtualServersEvent>(evt.shared_from_this()));
    setVersion(true);
  } else if (auto* binding = dynamic_cast<CheckBindingEvent*>(&evt)) {
    binding->getData();
    PlayerBindingManager::instance()->OpenLogin();
  } else if (auto* login = dynamic_cast<DTLoginEvent*>(&evt)) {
    OnDeviceLogin(*login);
  } else if (auto* time = dynamic_cast<GetServerTSEvent*>(&evt)) {
    time->getData();
    // Only a positive time is taken over; the login goes on either way.
    if (time->server_time > 0) SnsGlobal::instance()->SetServerTime(time->server_time);
    // A time that arrives in another state just sets the clock and does not load the tables.
    if (loginStatus == S::LoginWaitSocket) LoadTables();
  } else if (auto* role = dynamic_cast<GetRoleVatEvent*>(&evt)) {
    if (!role->getData()) return TellFailure();
    const int site = ServerConfig::IntSiteID();
    const Ref<GameSettingAssets> builtIn = GameSettingAssets::Instance();
    if (builtIn && builtIn->HasShared() && (site == 200 || site == 201 || site == 300)) {
      ShareSDKDevParams::PrepareShareSDKUtils();
    }
    // The state stays LoginWaitGetUserData: this second request belongs to the same step, and its
    // reply, in the next branch, moves the login on.
    CommonSnsEvent::Send<EmpireChallengeEvents::GetChallengeData>();
  } else if (dynamic_cast<EmpireChallengeEvents::GetChallengeData*>(&evt)) {
    // Without the ladder its configuration is not requested, and the mark for the bar goes from 45
    // to 52.
    loginStatus = Toggles().Ladder() ? S::LoginGetUpwardsConfig : S::LoginGetAccelerateItems;
  } else if (auto* ladder = dynamic_cast<GetUpwardConfigEvent*>(&evt)) {
    manager.mLadderCfg = ladder->Data();
    // The reply may bring no configuration; the login then continues without one.
    if (manager.mLadderCfg) manager.mLadderCfg->Sort();
    loginStatus = S::LoginGetAccelerateItems;
  } else if (auto* base = dynamic_cast<GetAllBuildDataEvent*>(&evt)) {
    if (!base->TakeOwnBase()) return TellFailure();
    loginStatus = S::LoginGetMissionData;
  } else if (auto* achievements = dynamic_cast<GetAllMissionsEvent*>(&evt)) {
    achievements->getData();
    loginStatus = S::LoginGetNewerMissionData;
  } else if (auto* missions = dynamic_cast<GetAllNewerMissionsEvent*>(&evt)) {
    missions->getData();
    loginStatus = S::LoginGetSinglePlayData;
  } else if (dynamic_cast<SinglePlayEvents::RequestAllData*>(&evt)) {
    // RunState sends nothing for this state but raises the mark to 100, and onFrame enters the
    // game when the bar gets there.
    loginStatus = S::LoginComplete;
  }
}

DESCRIBE_ENUM(LoginMode::LoginStatus) {
  MEMBERS(LoginNone, LoginSelectServer, LoginInit, LoginWaitGD, LoginWaiting, LoginWaitSocket,
          LoginGetItems, LoginWaitGetItems, LoginGetUserData, LoginWaitGetUserData,
          LoginGetAccelerateItems, LoginWaitAccelerateItems, LoginGetUpwardsConfig,
          LoginWaitGetUpwardsConfig, LoginGetMapData, LoginWaitGetMapData, LoginGetMissionData,
          LoginWaitMissionData, LoginGetNewerMissionData, LoginWaitNewerMissionData,
          LoginGetSinglePlayData, LoginWaitSinglePlayData, LoginComplete, LoginError);
}
