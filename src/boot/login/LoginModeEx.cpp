/*
 * Drives the login from the splash screen to the home base. Once the game data has been requested,
 * StartLoginFlow fills the LoginTaskManager with the steps and starts it, and the two callbacks
 * steer the chain from there. It pauses after the server list until the player has chosen, and
 * after a refused or failed login. The static flags outlive the scene, so a later login in the
 * same run can skip the choice of server. onFrame moves the bar and enters the game once the chain
 * is done and the feedback panel is closed.
 */
#include "boot/login/LoginModeEx.h"

#include "base_ui/simulators/SimulatorManager.h"
#include "boot/accounts/EMailManager.h"
#include "boot/login/DTLoginEvent.h"
#include "boot/login/LocalStorageUtility.h"
#include "boot/login/LoginTaskManager.h"
#include "boot/login/SelectServerUI.h"
#include "boot/login/TaskDTLogin.h"
#include "boot/login/TaskLoadMusicSfx.h"
#include "boot/login/TaskLoadServerConfs.h"
#include "boot/login/TaskNewLoginCmdCalls.h"
#include "boot/start/AgreementManager.h"
#include "boot/start/GameDataLoader.h"
#include "boot/start/ServerConfig.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/items/ItemLimitedConfManager.h"
#include "config/modes/AchievementConfManager.h"
#include "engine/object/Scene.h"
#include "engine/store/Settings.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Widgets.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "inventory/blessings/BlessingUI.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGlobal.h"
#include "scripting/QelCsProxy.h"
#include "shop/catalogue/ShopItemDatabase.h"
#include "ui/hud/NetLagManager.h"
#include "ui/texts_and_pictures/DynamicStrokeFont.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/UISingletonManager.h"
#include "ui/windows/UISplashAndTitle.h"

using Conf::LangMappingKeys;

DESCRIBE(LoginModeEx, LoginScene) {
  PARTS(btnEmail, uiPopEmail);
  STATICS(isReset, sIsConfLoaded);
  HANDLERS(OnTaskFinish, OnAllTasksFinish, OnSelectServer, OnSelectServerWithResume, OpenPopEmail);
}

static bool InReview() { return QuvLua::QelCsProxy::Instance()->InReview(); }

LoginModeEx* LoginModeEx::sInstance() { return live<LoginModeEx>->get(); }

void LoginModeEx::onWake() { *live<LoginModeEx> = this; }

void LoginModeEx::onStart() {
  QuvUI::UISplashAndTitle::Open();
  // The base picks selectServerUI and fills in the device id, which the server list and its
  // request need, so it has to run before the login flow can start.
  LoginScene::onStart();
  // A panel already bound in the scene takes precedence over the account manager's.
  if (const Ref<EMailManager> accounts = EMailManager::instance(); accounts && !uiPopEmail) {
    uiPopEmail = &accounts->uiBinding->node();
  }
  if (btnEmail && ServerConfig::SiteID() == PlatformConfig::SITE_ID::Torvi_Offical) {
    btnEmail->active(true);
  }
  GameDataLoader::RequestGameData({this, &LoginModeEx::StartLoginFlow});
  // The settings are not known yet, so the version line shows and the feedback button stays
  // hidden.
  SetVersion(false);
  LoadDynamicFontPlugins();
  QuvUI::NetLagManager::Instance()->Init();
}

void LoginModeEx::SetVersion(bool bChecked) {
  const PrefabAssets* const assets = PrefabAssets::Instance();
  // The text stays empty while the splash screen shows a version itself.
  txtVersion->text(assets && !QuvUI::UISplashAndTitle::HasVersion() ? assets->version : "");
  auto* const settings = Conf::GameSettingsConfManager::Instance();
  txtVersion->node().active(!bChecked || settings->HasVersion());
  feedbackBtn->active(bChecked && !InReview() && settings->Feedback() &&
                      SnsGlobal::instance()->feedBack);
}

void LoginModeEx::LoadDynamicFontPlugins() {
  UISingletonManager::Instance()->Singleton<UIDynamicFontPlugins>();
}

void LoginModeEx::StartLoginFlow() {
  ZVTools::LocalStorageUtility& device = *ZVTools::LocalStorageUtility::Instance();
  // Only one doubt is taken at a time. If both flags are set, the loss is asked about first, and
  // the second stays set until a yes starts the flow again.
  const char* const doubt = device.TakeIsDeviceLost()  ? "WM_DEVICE_LOST"
                            : device.TakeIsForgetful() ? "WM_DEVICE_FULL"
                                                       : nullptr;
  if (doubt) {
    return askPlayer({this, &LoginModeEx::OnDeviceLostResult}, LangMappingKeys::GetString(doubt));
  }
  // The cities of another account may be on another server.
  if (SnsGlobal::instance()->HasChangedUT) *isReset = false;
  // The server is already chosen, so the bar appears at once. Nothing is resumed, because the
  // chain has not been set up yet.
  if (*isReset) OnSelectServerWithResume(false);
  LoginTaskManager* const runner = LoginTaskManager::Instance();
  runner->Init({this, &LoginModeEx::OnAllTasksFinish}, {this, &LoginModeEx::OnTaskFinish});
  // The list comes before the login, since its pause is what gives the player time to choose the
  // server to log in to.
  if (!*isReset) runner->AddTask(std::make_shared<TaskGetVirtualServers>(1));
  runner->AddTask(std::make_shared<TaskDTLogin>(1));
  runner->AddTask(std::make_shared<TaskLoadSimulators>(5));
  runner->AddTask(std::make_shared<TaskLoadServerConfs>(100));
  runner->AddTask(std::make_shared<TaskSaveKeysToFile>(5));
  // A chain has already ended in this run, so the data that belongs to the player is set up anew
  // and the version line can follow the settings at once.
  if (*sIsConfLoaded) {
    Conf::AchievementConfManager::Instance()->InitPlayerData();
    Conf::ItemLimitedConfManager::Instance()->InitPlayerData();
    Conf::GameSettingsConfManager::Instance()->InitSocketEvents();
    SetVersion(true);
  }
  runner->AddTask(std::make_shared<TaskLoadMusicSfx>());
  runner->AddTask(std::make_shared<TaskNewLoginCmdCalls>(10));
  runner->AddTask(std::make_shared<TaskGetAllBuildData>(1));
  runner->AddTask(std::make_shared<TaskLoadAvatarAsset>(2));
  runner->RunTasks();
  BlessingUI::sSceneCameras().clear();
}

void LoginModeEx::OnDeviceLostResult(bool goOn) {
  goOn ? StartLoginFlow() : SnsGlobal::GameQuit(true);
}

void LoginModeEx::OnTaskFinish(const std::shared_ptr<LoginTask>& loginTask) {
  // The reply of a failed task is not examined. A refused login only pauses the chain and still
  // counts as going on, because IsLetIn has already told the player why; TellFailure would put a
  // second message on top.
  const bool goesOn = !loginTask->failed() && guarded("a reply of the login", [&] {
    if (const auto servers = std::dynamic_pointer_cast<TaskGetVirtualServers>(loginTask)) {
      OnServerList(servers->VSEvent());
    } else if (const auto login = std::dynamic_pointer_cast<TaskDTLogin>(loginTask)) {
      if (!IsLetIn(*login->DTLoingEvt())) LoginTaskManager::Instance()->Pause();
    }
  });
  if (goesOn) return;
  LoginTaskManager::Instance()->Pause();
  TellFailure();
}

void LoginModeEx::OnServerList(const std::shared_ptr<GetVirtualServersEvent>& evt) {
  // Holds the chain until OnSelectServerWithResume(true) releases it.
  LoginTaskManager::Instance()->Pause();
  // Whatever the player answers, the whole flow is built again, starting with a new request for
  // the list.
  if (evt->dataList().empty()) {
    return tellPlayer({this, &LoginModeEx::RequestServersAgain},
                      LangMappingKeys::WM_LOGIN_SERVER_ERROR());
  }
  selectServerUI->Init({this, &LoginModeEx::OnSelectServer}, evt);
  if (!InReview()) return;
  // In review the list is hidden and a server is picked without the player, through the short
  // routine below.
  selectServerUI->node().active(false);
  run(CheckSelectServer());
}

void LoginModeEx::RequestServersAgain(bool /*ret*/) { StartLoginFlow(); }

void LoginModeEx::OnSelectServer() {
  *isReset = true;
  OnSelectServerWithResume(true);
}

void LoginModeEx::OnSelectServerWithResume(bool bResume) {
  ShowProgress();
  // Resumes only a chain that waits for the choice; a flow that skips the list passes false.
  if (bResume) LoginTaskManager::Instance()->Resume();
  if (btnEmail) btnEmail->active(false);
}

void LoginModeEx::OpenPopEmail() {
  if (uiPopEmail) uiPopEmail->active(true);
}

void LoginModeEx::onFrame() {
  CountDown();
  // The fraction becomes whole percent, rounded down: 0.379 gives 37. It is the limit towards
  // which MoveBar climbs.
  percentMax = static_cast<int>(LoginTaskManager::Instance()->percent() * 100);
  MoveBar();
  // Catches the case where the feedback panel was open when the chain ended; the game is entered
  // in the first frame after it closes.
  if (mIsReadyForGame && !IsFeedbackOpen()) EnterGame();
}

void LoginModeEx::OnAllTasksFinish() {
  ShopItemDatabase::InitShopItemDatabase();  // another server may sell other goods
  *isReset = *sIsConfLoaded = true;
  // Set before the check, so that onFrame can enter later if the panel is open now.
  mIsReadyForGame = true;
  if (!IsFeedbackOpen()) EnterGame();
  // A full disk does not keep the player out; it only brings up a tip.
  if (!Settings::save()) {
    showRedTip(LangMappingKeys::GetString("WM_DISK_FULL"), 6);
  }
}

void LoginModeEx::EnterGame() {
  // Cleared first so that later frames of this scene do not enter the game again.
  mIsReadyForGame = false;
  LoginTaskManager::Instance()->Clear();
  const SnsGlobal& global = *SnsGlobal::instance();
  if (global.DebugPanel) global.DebugPanel->node().active(global.isEditMode);
  if (AgreementManager* agreement = AgreementManager::sInstance()) agreement->node().destroy();
  Scene::load("2dtest");
  if (ZVTools::SimulatorManager::IsCreated()) ZVTools::SimulatorManager::Instance()->Run();
}

Routine LoginModeEx::CheckSelectServer() {
  co_await seconds(0.2f);
  selectServerUI->AutoSelectedServer();
}
