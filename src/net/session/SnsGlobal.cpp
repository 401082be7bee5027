/*
 * Keeps one component alive across scene changes and gathers the server clock, the handling of
 * pauses and the start of a channel login in it. onWake claims the shared live slot; if the slot
 * is taken, the new copy destroys itself and the first one runs StartAgain. onStart then registers
 * the listeners and loads the login scene, unless the channel's own login has to come first.
 * instance() and the send-time hook read the same slot, which onDestroy empties.
 */
#include "net/session/SnsGlobal.h"

#include "base/scene/BuildSceneManager.h"
#include "base/training/Barracks.h"
#include "battle_session/replay/ReplayManager.h"
#include "boot/login/GetServerTSEvent.h"
#include "boot/login/LocalStorageUtility.h"
#include "channels/older_stores/GfanProxy.h"
#include "channels/older_stores/Nd91Proxy.h"
#include "channels/platform/CurrentPlatform.h"
#include "channels/platform/PlatformFactory.h"
#include "channels/stores/YYBProxy.h"
#include "core/logs/ZVGdb.h"
#include "engine/device/App.h"
#include "engine/object/Scene.h"
#include "engine/time/Clock.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Panel.h"
#include "game/AtHand.h"
#include "game/objects/QELMessage.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "l10n/LangMappingKeys.h"
#include "net/link/SocketMessageCenter.h"
#include "net/requests/AskBackend.h"
#include "net/requests/BaseServerData.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGameManager.h"
#include "tutorial/RecAchArrowRoot.h"
#include "ui/dialogs/PopupTips.h"
#include "ui/grids/GridExceptionSprite.h"
#include "ui/windows/UISplashAndTitle.h"

using ZVTools::ZVGdb;

DESCRIBE(SnsGlobal, Component) {
  PARTS(dialogUI, popupTips, GlobalCover, btnSdkLoginRetry, btnBaiduLogin, btnLoginGP3, DebugPanel,
        buyResUpEmpireUI, activityInfoUI, InvitationCodeUi, popupAchievement, levelupAnimation,
        ChoosePayUi, feedBack, EditMode, txtTemplateName, isEditMode, HasChangedUT,
        isYiJieNeedBindEmail, SnsLoginSuccess, isWorldBattle, GUID91, orderId, mTreasure);
  STATICS(isInResetMode, isLockReset, hasGetCachedConfigs, isQh360SwitchAccount,
          isPPSSwitchAccount);
  HANDLERS(OnSetSnsSendTime, OnSdkLoginRetryClick, OnBaiduLoginClick, OnYijieInitSuccess,
           OnQuitEscape, Get91PassPort, CancelLogin);
}

// A missing component is logged but does not stop the call: the caller then gets an empty
// reference. Code that can run before onWake or after onDestroy has to test the result.
Ref<SnsGlobal> SnsGlobal::instance() {
  if (!*live<SnsGlobal>) {
    ZVGdb::E("SnsGlobal is singleton, please add the script to a gameobject.");
  }
  return *live<SnsGlobal>;
}

bool SnsGlobal::SetServerTime(double time) {
  // Times are whole seconds of 32 bits everywhere, until 2038, and some lie months ahead.
  constexpr double last = 2147483647.0 - 366 * 86400.0;
  // The bound is 2147483647 - 31622400 = 2115861247, so a time computed up to 366 days ahead still
  // fits into 32 bits. The range is tested by negation because NaN fails both comparisons and is
  // refused as well. After a refusal the former time stays in force.
  if (!(time >= 0 && time < last)) {
    Log::error("the server's time is not taken: {} seconds since 1970", time);
    return false;
  }
  // These two fields are one reading and must change together, since GetServerTime adds the real
  // time that has passed since StartTime.
  ServerTime = time;
  StartTime = Clock::realNow();
  return true;
}

// With ServerTime 1000 taken at real time 50, a call at real time 53 gives 1000 + (53 - 50) =
// 1003. Until a time has been accepted both fields are 0 and the result is simply
// Clock::realNow().
double SnsGlobal::GetServerTime() const { return ServerTime + (Clock::realNow() - StartTime); }

int SnsGlobal::GetIntServerTime() const { return num::toInt(GetServerTime()); }

int SnsGlobal::GetIntServerTimeEx(bool isReplay) const {
  const ReplayManager* replay = isReplay ? ReplayManager::instance() : nullptr;
  const int time = replay ? replay->ReplayServerTime() : 0;
  // A replay without a manager, or one whose time is not above 0, falls back to the running server
  // clock.
  return time > 0 ? time : GetIntServerTime();
}

void SnsGlobal::GetLoginServerTime() { askForListeners(std::make_shared<GetServerTSEvent>()); }

void SnsGlobal::SetBattleTime() { BattleStartTime = Clock::realNow(); }

double SnsGlobal::GetBattleTime() const { return Clock::realNow() - BattleStartTime; }

// Replays are measured by Clock::now() and battles by Clock::realNow(), so the two marks cannot be
// compared, and each getter has to read the same clock as its setter.
void SnsGlobal::SetReplayTime() { ReplayStartTime = Clock::now(); }

double SnsGlobal::GetReplayTime() const { return Clock::now() - ReplayStartTime; }

std::string SnsGlobal::GetHardID() {
  return ZVTools::LocalStorageUtility::Instance()->ReadDeviceFromLocals();
}

void SnsGlobal::SetGlobalWaitCover(bool enabled) {
  if (GlobalCover) GlobalCover->active(enabled);
}

// The slot is assigned, not extended with +=, so this handler takes the place of an earlier one.
void SnsGlobal::SetSnsDataMessage() {
  *Sns::BaseServerData::sMessageDlg = {this, &SnsGlobal::OnServerDataMessageReceived};
}

void SnsGlobal::ClearSnsDataMessage() { *Sns::BaseServerData::sMessageDlg = nullptr; }

void SnsGlobal::OnServerDataMessageReceived(int code, const std::string& msg) {
  if (!msg.empty()) code == 0 ? showGreenTip(msg) : showRedTip(msg);
}

void SnsGlobal::OnSetSnsSendTime(const std::shared_ptr<JsonMap>& dt) {
  // The clock counts seconds and the field takes milliseconds, so 12.5 becomes 12500; present-day
  // values need the 64 bits. onDestroy leaves this hook registered, so the test of the live slot
  // is what keeps it silent afterwards.
  if (*live<SnsGlobal>) (*dt)["server_ts"] = static_cast<std::int64_t>(Clock::realNow() * 1000);
}

void SnsGlobal::SendAllNotification() {
  // Buildings can be read only while the home scene is the active one; a pause during a battle
  // therefore announces nothing.
  const auto home = QELCamera::ActiveScene<BuildSceneManager>();
  if (!home) return;
  for (const Ref<QELBuilding>& building : home->GetBuildingList()) {
    if (building->State() != STATE_Upgrade) continue;
    const std::string format = Conf::LangMappingKeys::WM_NOTIF_BUILD();
    SendNotification(building->upgradeLeftTime(), text::format(format, {building->name()}));
  }
  // Training gets one notice for all barracks, timed by the slowest. Totals of 300, 900 and 0
  // seconds give a single notice at 900; if all are 0, none is sent.
  int longest = 0;
  for (const Ref<QELObject>& object : home->GetBuilding(BID_Barracks)) {
    const auto barracks = dynamic_cast<const Barracks*>(object.get());
    if (barracks) longest = std::max(longest, barracks->totalTime());
  }
  if (longest > 0) SendNotification(longest, Conf::LangMappingKeys::WM_NOTIF_TRAIN());
}

void SnsGlobal::SendNotification(int seconds, const std::string& alertBody) {
  ZVGdb::L(fmt::format("seconds{}alertBody{}", seconds, alertBody));
}

void SnsGlobal::ClearAllNotification() {}  // nothing is scheduled on this platform

namespace {

// The stores with code of their own. A player who switched the account logs in through that.
void startStore(SnsGlobal& global) {
  switch (ServerConfig::IntSiteID()) {
    case 1:
    case 9:
      Nd91Proxy::instance()->init({&global, &SnsGlobal::Get91PassPort},
                                  {&global, [&global] { global.CancelLogin(""); }});
      // Returning here skips Set91Login. The store answers through the two callbacks:
      // Get91PassPort loads the login scene, CancelLogin shows the retry button.
      return;
    case 6:
      // Without a switch of account the break leads on to Set91Login, which starts the store's
      // SDK; after a switch, switchAccount takes the place of that start.
      if (!*SnsGlobal::isQh360SwitchAccount) break;
      SDK360Proxy::instance()->switchAccount();
      return;
    case 7:
      if (!*SnsGlobal::isPPSSwitchAccount) break;
      SDKPpsProxy::instance()->switchAccount();
      return;
    default:
      break;
  }
  global.Set91Login();
}

}  // namespace

void SnsGlobal::onWake() {
  if (*live<SnsGlobal>) {
    ZVGdb::L("SnsGlobal is exit, Destory the new one");
    // This must be set before the node goes. It makes onStart, onPause and onDestroy return at
    // once for this copy; otherwise its onDestroy would empty the live slot and the message slot
    // that belong to the first one.
    IsDestroied = true;
    node().destroy();
    return (*live<SnsGlobal>)->StartAgain();
  }
  *live<SnsGlobal> = this;
  node().survivesScenes = true;
  if (DebugPanel) DebugPanel->node().active(false);
  HasChangedUT = false;
  isYiJieNeedBindEmail = false;
  SetSnsDataMessage();
  App::keepAwake(true);
  if (Node* found = Scene::find("Log")) {
    log = found->get<Label>();
    found->active(false);
  }

  // The buttons get their starting state before the store is started, because the store's login
  // and its answers show or hide them again.
  SetPlatformButtons();
  InitJPushSdk();
  startStore(*this);
  if (const auto factory = QuvSP::PlatformFactory::Instance()) {
    factory->InitPlatform(QuvSP::usesAggregation() ? Action(this, &SnsGlobal::OnYijieInitSuccess)
                                                   : Action());
  }
  QuvUI::UISplashAndTitle::SetCopyrights();
}

// The version was checked once more, or the player has signed out of his store, which asks him for
// another account then and loads the login with it.
void SnsGlobal::StartAgain() {
  const PlayerManager* players = PlayerManager::instance();
  if (!players) return;  // nobody has come as far as a login
  // An empty GUID is treated as no session: there is nothing to leave, and loading the login scene
  // is enough.
  if (players->Player->GUID.empty()) return Scene::load("Login");
  // The old session is left before the store starts, because Get91PassPort writes the new passport
  // into whichever player is current and then loads the login.
  LeaveSession();
  HasChangedUT = true;
  startStore(*this);
}

void SnsGlobal::onStart() {
  if (IsDestroied) return;
  ZVSnsProxy::Instance()->addListener({this, &SnsGlobal::snsReceived}, true);
  *ZVSnsEvent::sOnEncodeTrigger += {this, &SnsGlobal::OnSetSnsSendTime};
  ClearAllNotification();
  // There the channel's own login comes first and loads the scene.
  const ServerConfig* config = AssetsHelper::Instance()->SvConfig();
  if (ServerConfig::IntSiteID() != 1001 && !(config && config->useAgentAccount)) {
    Scene::load("Login");
  }
  GridExceptionSprite::instance()->SetExceptionType<RecAchArrowRoot>();
}

void SnsGlobal::onDestroy() {
  if (IsDestroied) return;
  // Asking IsCreated first means that Instance() is called here only when the proxy already
  // exists.
  if (ZVSnsProxy::IsCreated()) {
    ZVSnsProxy::Instance()->removeListener({this, &SnsGlobal::snsReceived});
  }
  ClearSnsDataMessage();
  *live<SnsGlobal> = nullptr;
}

void SnsGlobal::onPause(bool paused) {
  // While a base is being arranged neither half runs: no save or notices on pausing, no work on
  // the link on returning.
  if (isEditMode || IsDestroied) return;
  ZVGdb::L("OnApplicationPause " + text::boolean(paused));
  SnsGameManager* session = SnsGameManager::instance();
  if (paused) {
    if (session) session->QuitSave(false);
    SendAllNotification();
    return;
  }
  if (SocketMessageCenter* link = SocketMessageCenter::instance()) {
    if (session) {
      link->SetReconnect();
    } else {
      link->CheckSocketStatus();
    }
  }
  ClearAllNotification();
  if (auto channel = QuvSP::currentPlatform<QuvSP::YYBProxy>()) channel->CheckLoginSucceed();
}
