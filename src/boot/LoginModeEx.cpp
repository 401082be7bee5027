/*
 * Drives the login screen from its start to the game scene. onStart() prepares the screen and has
 * GameDataLoader call StartLoginFlow(), which fills and runs the queue of LoginTaskManager.
 * OnTaskFinish() pauses that queue for the server choice or an error dialog, and choosing a server
 * resumes it. onFrame() moves the progress bar and counts down the waiting time, and EnterGame()
 * follows once all tasks are done and the feedback panel is closed. The statics isReset and
 * sIsConfLoaded outlive the component and shape the next login.
 */
#include "boot/LoginModeEx.h"

#include "base_ui/simulators/SimulatorManager.h"
#include "boot/AgreementManager.h"
#include "boot/DTLoginEvent.h"
#include "boot/GameDataLoader.h"
#include "boot/LoginTaskManager.h"
#include "boot/SelectServerUI.h"
#include "boot/ServerConfig.h"
#include "boot/TaskDTLogin.h"
#include "boot/TaskLoadMusicSfx.h"
#include "boot/TaskLoadServerConfs.h"
#include "boot/TaskNewLoginCmdCalls.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/items/ItemLimitedConfManager.h"
#include "config/modes/AchievementConfManager.h"
#include "core/JsonDataReflector.h"
#include "engine/lang/Random.h"
#include "engine/object/Scene.h"
#include "engine/time/Clock.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Widgets.h"
#include "game/PlayerData.h"
#include "game/PlayerManager.h"
#include "inventory/BlessingUI.h"
#include "l10n/LangMappingKeys.h"
#include "net/SnsGlobal.h"
#include "scripting/QelCsProxy.h"
#include "shop/catalogue/ShopItemDatabase.h"
#include "ui/AutoRefreshCoolDown.h"
#include "ui/DialogUI.h"
#include "ui/DynamicStrokeFont.h"
#include "ui/NetLagManager.h"
#include "ui/PrefabAssets.h"
#include "ui/UISingletonManager.h"
#include "ui/UISplashAndTitle.h"

using Conf::LangMappingKeys;

// Holds the component that woke last; a later one replaces an earlier one.
static Static<Ref<LoginModeEx>> live;

DESCRIBE(LoginModeEx, Component) {
  PARTS(barLogin, loadingTip, candidacyServerUIs, feedbackBtn, tipsLbl, txtVersion, btnEmail,
        uiPopEmail);
  STATICS(isReset, sIsConfLoaded);
  HANDLERS(OnTaskFinish, OnAllTasksFinish, OnSelectServer, OnSelectServerWithResume,
           OnCompleteAttackWaitTime, OnClickVersionError, OnClickFeedback, OnClickAnimTest,
           OpenPopEmail);
}

static bool InReview() { return QuvLua::QelCsProxy::Instance()->InReview(); }

// A missing panel counts as closed, so it cannot hold up the entry into the game.
static bool IsFeedbackOpen() {
  const SnsGlobal* const global = SnsGlobal::instance();
  return global && global->feedBack && global->feedBack->active();
}

LoginModeEx* LoginModeEx::sInstance() { return live->get(); }

void LoginModeEx::onWake() { *live = this; }

void LoginModeEx::onStart() {
  QuvUI::UISplashAndTitle::Open();
  barLogin->node().active(false);
  feedbackBtn->active(false);
  tipsLbl->active(false);

  const int site = ServerConfig::IntSiteID();
  // Sites 100 to 102 use the second server selection if the scene supplies one. Otherwise index 0
  // is taken, so the list needs at least one entry.
  const bool isPortal = site >= 100 && site <= 102;
  selectServerUI = candidacyServerUIs[isPortal && candidacyServerUIs.size() > 1 ? 1 : 0];
  selectServerUI->node().active(true);

  // The number is padded to two digits, so 3 gives the key TUT_TIP_03.
  const std::string tip = fmt::format("TUT_TIP_{:02}", Random::between(1, 8));
  loadingTip->text(InReview() ? "" : LangMappingKeys::GetString(tip));
  if (btnEmail && ServerConfig::SiteID() == PlatformConfig::SITE_ID::Torvi_Offical) {
    btnEmail->active(true);
  }
  // StartLoginFlow() runs within this call, so the lines below are executed after the queue has
  // been started.
  GameDataLoader::RequestGameData({this, &LoginModeEx::StartLoginFlow});
  SetVersion(false);
  LoadDynamicFontPlugins();
  QuvUI::NetLagManager::Instance()->Init();
}

// bChecked tells whether the settings are loaded and may decide. With false the version label is
// on and the feedback button off; with true both follow the settings. The text itself stays empty
// if the splash screen already has a version.
void LoginModeEx::SetVersion(bool bChecked) {
  const PrefabAssets* const assets = PrefabAssets::Instance();
  txtVersion->text(assets && !QuvUI::UISplashAndTitle::HasVersion() ? assets->version : "");
  auto* const settings = Conf::GameSettingsConfManager::Instance();
  txtVersion->node().active(!bChecked || settings->HasVersion());
  feedbackBtn->active(bChecked && !InReview() && settings->Feedback());
}

void LoginModeEx::LoadDynamicFontPlugins() {
  UISingletonManager::Instance()->Singleton<UIDynamicFontPlugins>();
}

void LoginModeEx::StartLoginFlow() {
  // A reference into the player's data, so the id filled in here is stored there; an id that is
  // already present is kept.
  std::string& device = PlayerManager::instance()->Player->DT_ID;
  if (device.empty()) device = SnsGlobal::instance()->GetHardID();
  // A repeated login goes without the server choice and shows the progress bar at once. The queue
  // is not resumed, because it is only set up below.
  if (*isReset) OnSelectServerWithResume(false);
  LoginTaskManager* const runner = LoginTaskManager::Instance();
  runner->Init({this, &LoginModeEx::OnAllTasksFinish}, {this, &LoginModeEx::OnTaskFinish});
  if (!*isReset) runner->AddTask(std::make_shared<TaskGetVirtualServers>(1));
  runner->AddTask(std::make_shared<TaskDTLogin>(1));
  runner->AddTask(std::make_shared<TaskLoadSimulators>(5));
  runner->AddTask(std::make_shared<TaskLoadServerConfs>(100));
  runner->AddTask(std::make_shared<TaskSaveKeysToFile>(5));
  // On a later login the configurations are already loaded, so only what depends on the player and
  // the connection is set up again, and the settings can decide about version and feedback.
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
  // After this isReset is set, so another StartLoginFlow() leaves out the server list unless
  // RequestServersAgain() clears the flag first.
  runner->RunTasks();
  *isReset = true;
  BlessingUI::sSceneCameras().clear();
}

// The server list and the device login are judged by their content in methods of their own;
// failed() is consulted only for the other tasks.
void LoginModeEx::OnTaskFinish(const std::shared_ptr<LoginTask>& loginTask) {
  if (const auto servers = std::dynamic_pointer_cast<TaskGetVirtualServers>(loginTask)) {
    OnServerList(servers->VSEvent());
  } else if (const auto login = std::dynamic_pointer_cast<TaskDTLogin>(loginTask)) {
    OnDeviceLogin(*login->DTLoingEvt());
  } else if (loginTask->failed()) {
    Stop({this, &LoginModeEx::OnCompleteAttackWaitTime}, LangMappingKeys::WM_LOGIN_SERVER_ERROR());
  }
}

// Pausing comes first, so the queue waits while the dialog is up; the player's answer goes to
// next.
void LoginModeEx::Stop(const Delegate<void(bool ok)>& next, const std::string& message) {
  LoginTaskManager::Instance()->Pause();
  SnsGlobal::instance()->dialogUI->InitSimple(next, message);
}

void LoginModeEx::OnServerList(const std::shared_ptr<GetVirtualServersEvent>& evt) {
  if (evt->dataList().empty()) {
    return Stop({this, &LoginModeEx::RequestServersAgain},
                LangMappingKeys::WM_LOGIN_SERVER_ERROR());
  }
  // The queue now waits for the player; OnSelectServer() resumes it.
  LoginTaskManager::Instance()->Pause();
  selectServerUI->Init({this, &LoginModeEx::OnSelectServer}, evt);
  // While InReview() holds, the selection is hidden and CheckSelectServer() takes the player's
  // place.
  if (InReview()) {
    selectServerUI->node().active(false);
    run(CheckSelectServer());
  }
}

// The flag has to be cleared first: otherwise StartLoginFlow() would treat this as a repeated
// login and add no task for the server list.
void LoginModeEx::RequestServersAgain(bool /*ret*/) {
  *isReset = false;
  StartLoginFlow();
}

// Only LOGION_SUCCESS lets the queue go on; the other results pause it through Stop() and show a
// dialog.
void LoginModeEx::OnDeviceLogin(DTLoginEvent& evt) {
  using Result = DTLoginEvent::DT_RET;
  const Delegate<void(bool)> quit{Owner::always(), &SnsGlobal::GameQuit};
  switch (evt.getData()) {
    case Result::UNDER_ATTACK:
      // From here on onFrame() counts underAttackTime down and rewrites the dialog's text.
      isUnderAttack = true;
      underAttackTime = evt.OnAttackLeftTime;
      Stop({this, &LoginModeEx::OnCompleteAttackWaitTime},
           text::format(LangMappingKeys::GetString("WM_LOGINWAIT"), {underAttackTime}));
      break;
    case Result::VERSION_ERROR:
      Stop({this, &LoginModeEx::OnClickVersionError}, LangMappingKeys::WM_VERSIONERROR());
      break;
    case Result::SERVER_ERROR:
      Stop(quit, LangMappingKeys::WM_LOGIN_SERVER_ERROR());
      break;
    case Result::LOGION_SUCCESS:
      SnsGlobal::instance()->HasChangedUT = false;
      break;
    case Result::Apilink_Error:
      Stop(quit, "Apilink not exist!");
      break;
    default:
      ShowNotice(evt);
  }
}

// Shows the server's own notice, or the general server error if none could be read or its text is
// empty. A notice of type 1 also gets a countdown: at server time 1000 a left_time of 60 makes it
// end at 1060.
void LoginModeEx::ShowNotice(DTLoginEvent& evt) {
  const auto notice = VqJson::JsonDataReflector::Instance()
                          ->getCustomObjectFromJsonData<DTLoginEvent::ServerNoticeData>(evt.Data());
  const bool isEmpty = !notice || notice->msg.empty();  // the server was not reached
  const int now = SnsGlobal::instance()->GetIntServerTime();
  Stop({Owner::always(), &SnsGlobal::GameQuit},
       isEmpty ? LangMappingKeys::WM_LOGIN_SERVER_ERROR() : notice->msg);
  // isEmpty covers a null notice too, so it must be tested before notice->type is read.
  if (isEmpty || notice->type != 1) return;
  auto* const countdown =
      QuvUI::AutoRefreshCoolDown::AddCoolDown(SnsGlobal::instance()->dialogUI->m_Message);
  countdown->SetFormatText(notice->msg);
  countdown->SetEndTime(now + notice->left_time);
}

void LoginModeEx::OnSelectServer() { OnSelectServerWithResume(true); }

// Replaces the server choice with the progress bar, starting at 0. bResume is true when a waiting
// queue has to go on, and false when StartLoginFlow() calls this before filling a new one.
void LoginModeEx::OnSelectServerWithResume(bool bResume) {
  if (const AgreementManager* agreement = AgreementManager::sInstance();
      agreement && agreement->rootButtons) {
    agreement->rootButtons->active(false);
  }
  barLogin->node().active(true);
  barLogin->value(0);
  feedbackBtn->active(!InReview());
  tipsLbl->active(true);
  selectServerUI->node().active(false);
  if (bResume) LoginTaskManager::Instance()->Resume();
  if (btnEmail) btnEmail->active(false);
}

// Reached from the dialog's answer and from onFrame() when the time is up. Clearing the flag ends
// the countdown, so the next frame does not trigger a second reset. Failed tasks also lead here,
// without any countdown.
void LoginModeEx::OnCompleteAttackWaitTime(bool /*ret*/) {
  isUnderAttack = false;
  SnsGlobal::instance()->GameReset(false);
}

// With ret false nothing happens, and the queue stays paused.
void LoginModeEx::OnClickVersionError(bool ret) {
  if (ret) SnsGlobal::instance()->GameReset(false);
}

void LoginModeEx::OnClickFeedback() {
  if (const Ref<Node> panel = SnsGlobal::instance()->feedBack) panel->active(true);
}

void LoginModeEx::OpenPopEmail() { uiPopEmail->active(true); }

void LoginModeEx::OnClickAnimTest() { Scene::load("AnimTest"); }

void LoginModeEx::onFrame() {
  if (isUnderAttack) {
    underAttackTime -= Clock::frameTime();
    // The text shows the rounded time, so 2.4 appears as 2. The wait ends only below 0, which is
    // why 0 can be on show for a moment.
    const int left = num::round(underAttackTime);
    SnsGlobal::instance()->dialogUI->m_Message->text(
        text::format(LangMappingKeys::GetString("WM_LOGINWAIT"), {left}));
    if (underAttackTime < 0) {
      // The player has not answered in this case, so the dialog is closed here before the reset.
      SnsGlobal::instance()->dialogUI->CloseDialog();
      OnCompleteAttackWaitTime(true);
    }
  }
  percentMax = static_cast<int>(LoginTaskManager::Instance()->percent() * 100);
  // The bar gains at most 4 points a frame: with 50 reached and 20 shown, it goes to 24, then 28.
  // The minimum also pulls it back if the queue's share drops, for instance after tasks are added.
  loginPercent = std::min(percentMax, loginPercent + 4);
  barLogin->value(static_cast<float>(loginPercent) / 100);
  // Catches up when the feedback panel was still open at the end of the last task.
  if (mIsReadyForGame && !IsFeedbackOpen()) EnterGame();
}

// The shop database is set up only by the first completed login, as sIsConfLoaded is set right
// after it. mIsReadyForGame is set before the panel is checked, so that onFrame() can take over if
// it is open.
void LoginModeEx::OnAllTasksFinish() {
  if (!*sIsConfLoaded) ShopItemDatabase::InitShopItemDatabase();
  *isReset = *sIsConfLoaded = true;
  mIsReadyForGame = true;
  if (!IsFeedbackOpen()) EnterGame();
}

void LoginModeEx::EnterGame() {
  // Cleared at once, so that onFrame() does not enter the game a second time.
  mIsReadyForGame = false;
  LoginTaskManager::Instance()->Clear();
  const SnsGlobal& global = *SnsGlobal::instance();
  if (global.DebugPanel) global.DebugPanel->node().active(global.isEditMode);
  if (AgreementManager* agreement = AgreementManager::sInstance()) agreement->node().destroy();
  Scene::load("2dtest");
  // IsCreated() is asked first, so a manager that was not created is neither fetched nor run.
  if (ZVTools::SimulatorManager::IsCreated()) ZVTools::SimulatorManager::Instance()->Run();
}

// The pause of 0.2 seconds puts the automatic choice after OnServerList() has returned.
Routine LoginModeEx::CheckSelectServer() {
  co_await seconds(0.2f);
  selectServerUI->AutoSelectedServer();
}
