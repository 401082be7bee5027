// How a session ends: by an error that the player has to know of, by a restart, or by quitting.
#include "api/messages/SendReportEvent.h"
#include "api/player/GameOfflineEvent.h"
#include "channels/aggregation/TorviProxy.h"
#include "channels/aggregation/YijieAdapter.h"
#include "channels/older_stores/GfanProxy.h"
#include "channels/platform/CurrentPlatform.h"
#include "channels/platform/ZVSdkAdapter.h"
#include "channels/sharing/ShareSDKDevParams.h"
#include "channels/stores/AndroidJinyaoshiProxy.h"
#include "channels/stores/UCProxy.h"
#include "config/core/GameplayConfManager.h"
#include "core/logs/Secrets.h"
#include "core/logs/ZVGdb.h"
#include "engine/device/App.h"
#include "engine/device/NativeBridge.h"
#include "engine/input/Input.h"
#include "engine/object/Scene.h"
#include "engine/time/Routine.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/SaveDataManager.h"
#include "game/player/StatisticsLog.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "l10n/LangMappingKeys.h"
#include "modes/player_challenges/ChallengeManager.h"
#include "net/link/ReconnectViewUI.h"
#include "net/link/SocketMessageCenter.h"
#include "net/requests/AskBackend.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/EndOfSession.h"
#include "net/session/QELFileLog.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "social/profile/LoadPrefabManager.h"
#include "tutorial/TutRoot.h"
#include "ui/dialogs/DialogUI.h"
#include "ui/dialogs/ProcessingMask.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/QuvUIUtility.h"

using QuvSP::currentPlatform;
using QuvSP::YijieAdapter;
using QuvSP::ZVSdkAdapter;

namespace {

// Each adapter is asked for separately; on a platform that is neither of them nothing happens.
void leaveServer() {
  if (auto channel = currentPlatform<YijieAdapter>()) channel->QuvExitServer();
  if (auto sdk = currentPlatform<ZVSdkAdapter>()) sdk->QuvExitServer();
}

// One step of many towards the end of a session. Whatever fails on the way, the player must hear of
// the end and get to the login.
void step(const std::function<void()>& part) { guarded("ending the session", part); }

// The backend still takes what the player has done.
bool isOfLinkOnly(int code) {
  return code == SocketMessageCenter::SERVER_CLOSE || code == SocketMessageCenter::SOCKET_ERROR ||
         code == SocketMessageCenter::SOCKET_ERRTIMEOUT;
}

// The flag goes on to QuitSave: false after a broken link, true when the session is left or the
// game quits play. Without a session there is nothing to save.
void uploadAll(bool offline) {
  if (SnsGameManager* session = SnsGameManager::instance()) session->QuitSave(offline);
}

std::string activeScene() {
  // There may be no active scene when an error arrives, and the statistics still need a name.
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  return scene ? scene->type().name : "NotInGame";
}

}  // namespace

// Returns false only after it has started the end of the session. Codes below 1 pass, and a
// GetReportsEvent is read only once its code has passed.
bool SnsGlobal::snsReceived(const std::shared_ptr<ZVSnsEvent>& obj) {
  // The one positive code that does not end the session here; the answer goes on as true and the
  // request has to deal with it.
  constexpr int handledByRequest = 9007;
  // A report that goes wrong is no reason to report again, nor to end the session.
  if (std::dynamic_pointer_cast<ClientLogEvent>(obj)) return true;
  // Reported first, because MessageNeedReset ends the proxy's session.
  SendNetErrorLog(obj);
  const int code = obj->CodeErr();
  if (code >= 1 && code != handledByRequest) {
    MessageNeedReset(code, code);
    return false;
  }
  if (const auto reports = std::dynamic_pointer_cast<GetReportsEvent>(obj)) {
    reports->getData();
    if (SaveDataManager* saved = SaveDataManager::instance()) saved->LoadReadReportData();
  }
  return true;
}

void SnsGlobal::SendNetErrorLog(const std::shared_ptr<ZVSnsEvent>& evt) {
  // Only the codes 10000, 10001 and 10002 are reported.
  if (!evt || evt->CodeErr() < 10000 || evt->CodeErr() > 10002) return;
  QELFileLog* reports = QELFileLog::instance();
  if (!reports) return;
  // Masking has to come before the encoding, since the encoded text goes into the report as it is.
  const std::string sent = ZVSnsProxy::jsonEncode(secrets::masked(evt->LuaSendData()));
  reports->SendClientException("send=" + sent + ";recv=" + evt->StrErr(), Log::callStack());
}

// Ends the session after an error and tells the player. A second error during the same ending only
// closes the reconnect view, as isInResetMode is already set. The order matters: first what still
// needs the session, then its end, then the dialog, whose answer leads to GameReset or GameQuit.
void SnsGlobal::MessageNeedReset(int code, int errCode, const std::string& msgStr) {
  ReconnectViewUI::Close();
  if (*isInResetMode) return;
  // The save comes before the flag is raised: an upload that tests isInResetMode, as
  // SetOpponentRoleVar does, would be dropped afterwards.
  if (isOfLinkOnly(code)) step([] { uploadAll(false); });
  *isInResetMode = true;
  step([&] { StatisticsLog::instance()->netError(activeScene(), code, errCode, msgStr); });
  stopRoutines();
  *isLockReset = false;  // a restart that was waiting has just been stopped
  // The message has to be in the queue before the next line ends the proxy's session.
  step([&] { SendOfflineMessage(); });
  ZVSnsProxy::Instance()->EndSession();
  step([] { ProcessingMask::Hide(); });
  if (SocketMessageCenter* link = SocketMessageCenter::instance()) link->SetDisconnect();
  step([] { Pvp::ChallengeManager::Instance()->Clear(); });
  const bool told = guarded("telling of the end", [&] { TellOfReset(code, errCode, msgStr); });
  // Without a dialog there is no button to press, so the restart begins at once.
  if (!told) GameReset(true);
  step([] { closeWindowsOfSession(); });  // they may cover it
}

// Picks the way out by the code: a timeout restarts without asking, a closed server leaves only
// quitting, and the rest restart once the dialog is answered.
void SnsGlobal::TellOfReset(int code, int errCode, const std::string& msgStr) {
  dialogUI->SetRandomName(false);  // it may just have asked for a name
  const DialogUI::deResult restart(this, &SnsGlobal::GameReset);
  const std::string title = textOf("DC_Message"), ok = textOf("DC_OK");
  if (code == SocketMessageCenter::SOCKET_ERRTIMEOUT) {
    dialogUI->CloseDialog();  // nobody waits for the answer to an earlier question
    GameReset(true);
  } else if (code == SocketMessageCenter::SERVER_CLOSE) {
    dialogUI->InitComplex({this, &SnsGlobal::GameQuit}, textOf("WM_CLOSEERROR"), title, ok, {},
                          true);
  } else if (code == SocketMessageCenter::TIME_ACCESS_PROTECT) {
    dialogUI->InitComplex(restart, textOf("WM_NOOPMESSAGE"), textOf("WM_NOOPTITLE"),
                          textOf("WM_NOOPBUTTON"), {}, true);
  } else {
    // A text from the caller wins over the table.
    const std::string message = msgStr.empty() ? GetErrorMessage(code, errCode) : msgStr;
    dialogUI->InitComplex(restart, message, title, ok, {}, true);
  }
}

// Tries the fixed cases first, then a text filed under the number, and at last a general text that
// shows the codes.
std::string SnsGlobal::GetErrorMessage(int code, int errCode) const {
  switch (code) {
    case 3001:
      return textOf("WM_COMDATACHECKERROR");
    case 3903:
      return textOf("WM_DATACHECKERROR");
    case SocketMessageCenter::SSO_ERROR:
      return textOf(QuvSP::usesAggregation() ? "WM_RemoteLoginError" : "WM_SSOERROR");
    case SocketMessageCenter::SERVER_CLOSE:
      return textOf("WM_CLOSEERROR");
    default:
      break;
  }
  // The sign is dropped, so -5 and 5 share WM_NetError_5. Widening first matters for the lowest
  // int, whose absolute value does not fit into an int.
  const std::string known = textOf(fmt::format("WM_NetError_{}", std::abs(std::int64_t(code))));
  if (!known.empty()) return known;
  // Equal codes are shown once: 12 and 12 give "12", while 12 and 7 give "12:7".
  const std::string codes =
      errCode == code ? std::to_string(code) : fmt::format("{}:{}", code, errCode);
  return text::format(textOf("WM_UserNetError"), {codes});
}

// Where the table has no words for it, its key has to do.
void SnsGlobal::PopupUnkowError(int code) {
  const std::string key = fmt::format("Error_{}", std::abs(std::int64_t(code)));
  // The lookup ignores the sign, but tellRefusal still gets the code as it came: -42 looks up
  // Error_42 and passes on -42.
  tellRefusal(Conf::LangMappingKeys::GetStringEx(key), code);
}

void SnsGlobal::SendOfflineMessage() {
  ZVSnsProxy::Instance()->addToSendQueue(std::make_shared<GameOfflineEvent>());
}

// The save has to come before ReinitPlayerData, while the data of this session still stands. The
// socket is closed last.
void endSession() {
  step([] { uploadAll(true); });
  ZVSnsProxy::Instance()->EndSession();
  step([] { SnsGlobal::instance()->ReinitPlayerData(); });
  SnsGlobal::instance()->CloseSocket();
}

// Unlike endSession it does not reinitialise the player data, and it leaves isInResetMode raised.
// An error that comes later then opens no second dialog over the one that AntiAddiction shows.
void endPlay() {
  ProcessingMask::Hide();
  step([] { uploadAll(true); });
  *SnsGlobal::isInResetMode = true;
  ZVSnsProxy::Instance()->EndSession();
  SnsGlobal::instance()->CloseSocket();
}

// Whatever goes wrong in the three guarded steps, endSession still has to run, so it comes after
// them.
void SnsGlobal::LeaveSession() {
  step([this] { SendAllNotification(); });
  step([] { LoadPrefabManager::instance()->Clear(); });
  step([] { leaveServer(); });
  endSession();
}

// The answer is not read, so any call restarts. isLockReset lets one restart through at a time,
// until reset() has finished or MessageNeedReset has stopped it.
void SnsGlobal::GameReset(bool /*ret*/) {
  if (*isLockReset) return;
  *isLockReset = true;
  stopRoutines();  // what was to come later
  LeaveSession();
  // Started only after stopRoutines, which would otherwise stop it too. From the login itself the
  // reload waits 2 seconds, from elsewhere it does not wait.
  run(reset(Scene::name() == "Login" ? 2.0f : 0.0f));
}

// Both flags fall only after the login is loaded and the proxy's session has been ended again.
// Errors from the old scene's last requests thus still find isInResetMode set and open no dialog.
Routine SnsGlobal::reset(float time) {
  co_await seconds(time);
  Scene::load("Login");
  co_await endOfFrame();
  ZVSnsProxy::Instance()->EndSession();  // the old scene may have asked for more until now
  *isInResetMode = false;
  *isLockReset = false;
  ProcessingMask::Hide();
}

void SnsGlobal::GameQuit(bool isQuit) {
  if (!isQuit) return;
  ShareSDKDevParams::Close();
  App::quit();
  leaveServer();
  if (auto account = currentPlatform<QuvSP::AndroidJinyaoshiProxy>()) account->QuvLogout();
}

void SnsGlobal::QuitWarning() {
  // The cancel text gives the player a way to stay; the answer reaches GameQuit through
  // OnQuitEscape, and false changes nothing there.
  dialogUI->InitComplex({this, &SnsGlobal::OnQuitEscape}, textOf("WM_QUITWARNING"),
                        textOf("DC_Message"), textOf("DC_OK"), textOf("DC_CANCEL"), false);
}

void SnsGlobal::OnQuitEscape(bool ret) { GameQuit(ret); }

void SnsGlobal::AntiAddiction(const std::string& msg) {
  // Play is saved and ended before the question appears, so nothing depends on when the player
  // answers.
  endPlay();
  dialogUI->InitComplex({this, &SnsGlobal::GameQuit}, msg, textOf("WM_AddictionTitle"),
                        textOf("DC_OK"), {}, true);
}

void SnsGlobal::onFrame() {
  if (!Input::keyPressed(Key::Back)) return;
  const int site = ServerConfig::IntSiteID();
  // These two sites leave the question to the activity, and are not asked again while a session is
  // being ended.
  if (!*isInResetMode && (site == 1 || site == 9)) {
    NativeBridge::call(NativeBridge::activity, "gameExit");
  }
  // At most one branch of this chain runs. usesAggregation() stands before 300, 502 and 2001, so
  // where it holds it wins over them, but not over 6 and 8.
  if (site == 6) {
    SDK360Proxy::instance()->quitApp();
  } else if (site == 8) {
    SDKEgameProxy::instance()->quitApp();
  } else if (QuvSP::usesAggregation()) {
    if (auto channel = currentPlatform<YijieAdapter>()) channel->QuitApp();
  } else if (site == 300) {
    if (QuvUIUtility::sUseYijieSdkForTorvi) TorviProxy::Instance()->quitApp();
  } else if (site == 502) {
    UCProxy::Instance()->quitApp();
  } else if (site == 2001) {
    dialogUI->InitComplex({this, &SnsGlobal::GameQuit}, textOf("OM_LOGOUT_MSG"),
                          textOf("OM_LOGOUT"), textOf("OM_LOGOUT"), textOf("DC_CANCEL"), false);
  }
  if (site == 4 || site == 7) QuitWarning();
}

// The socket is closed even in edit mode; saving, ending the proxy and the notifications are for a
// real run only.
void SnsGlobal::onQuit() {
  if (IsDestroied) return;
  CloseSocket();
  if (isEditMode) return;
  if (SnsGameManager* session = SnsGameManager::instance()) {
    const auto settings = Conf::GameplayConfManager::Instance();
    // The bound commands are wanted only in a battle and with a setting above 0, and they have to
    // be bound before QuitSave runs.
    if (session->ToMode() == MODE_Battle && settings->GetConfField("sendCmdcallWhenQuitGame") > 0) {
      session->BindAllSendData();
    }
    session->QuitSave(true);
  }
  // At the login, too, where the session before may still have something to tell.
  if (ZVSnsProxy::IsCreated()) ZVSnsProxy::Instance()->EndGame();
  SendAllNotification();
  if (PrefabAssets* assets = PrefabAssets::Instance()) assets->UnloadDynamicAtlases();
}
