/*
 * Keeps the link to the game server up with a state machine that onFrame moves on.
 * CreateRequestSocket starts it; a socket is then made, chatConnected sends the login, and in the
 * normal state heartbeats check that the server still answers. A loss leads through retry to a new
 * socket, where ReconnectConnected sends Ccmd10011 in place of the login. Socket callbacks run
 * inside the socket's update and may change the status or drop the socket, so the code after an
 * update checks the status again.
 */
#include "net/link/SocketMessageCenter.h"

#include "boot/start/ServerConfig.h"
#include "config/core/GameplayConfManager.h"
#include "core/logs/ZVGdb.h"
#include "devtools/consoles/ZVRemoteConsole.h"
#include "engine/draw/Display.h"
#include "engine/time/Clock.h"
#include "engine/time/Routine.h"
#include "engine/web/TcpSocket.h"
#include "engine/widgets/DebugGui.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "net/commands/Ccmd10000.h"
#include "net/link/OnCommand.h"
#include "net/link/RefSocket.h"
#include "net/link/ZVChatProxy.h"
#include "net/requests/AssetsHelper.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGameManager.h"
#include "scripting/QelCsProxy.h"
#include "shop/vip/VipManager.h"

using protocol::c2s::Ccmd10000;
using protocol::c2s::Ccmd10006;
using protocol::c2s::Ccmd10011;
using ZVTools::ZVGdb;

DESCRIBE(SocketMessageCenter::NetErrData) { FIELDS(heartBeat, timeOut, retryTimes); }

DESCRIBE(SocketMessageCenter::NetErrConf) { FIELDS(jsonNetErr); }

const SocketMessageCenter_NetErrData& SocketMessageCenter_NetErrConf::Data() {
  if (!mJsonData) {
    // Filled with defaults before reading, so a broken setting leaves usable values and is not
    // parsed again on each call.
    mJsonData.emplace();
    guarded("reading the setting jsonNetErr", [this] {
      const auto read = QELUtility::ParseJsonObject<SocketMessageCenter_NetErrData>(jsonNetErr);
      if (read) *mJsonData = *read;
    });
  }
  return *mJsonData;
}

DESCRIBE(SocketMessageCenter, Component) {
  PARTS(ShowSocket);
  CONSTANTS(MAX_PRE_TIME, MaxReconnectTime, MaxDiscntTime);
}

DESCRIBE_ENUM(SocketMessageCenter::SK_STATUS) {
  MEMBERS(None, request, getServer, gameReady, WaitConnected, gameConnected, normal, error, retry,
          WaitingForReconnecting, reconnected, offline, disconnect, NetworkUnreachable);
}

namespace {

// The first login and the one after a reconnect carry the same fields and differ only in the
// command's class.
template <class Login>
Login loginOf(const PlayerData& player, const std::string& id, const std::string& name) {
  Login login;
  login.a_sn = static_cast<std::int16_t>(player.SITE_ID);
  login.b_acc_id = id;
  login.c_acc_name = name;
  login.d_tick = "ok";
  return login;
}

}  // namespace

Ref<SocketMessageCenter> SocketMessageCenter::instance() { return *live<SocketMessageCenter>; }

void SocketMessageCenter::onWake() {
  // A second component leaves here, before it registers commands or replaces the first.
  if (*live<SocketMessageCenter>) {
    ZVGdb::L("SocketMessageCenter is singleton, please add the script only once!");
    return;
  }
  *live<SocketMessageCenter> = this;
  RegisterCommands();
  mStatus = SK_STATUS::None;
  if (const ServerConfig* config = AssetsHelper::Instance()->SvConfig()) {
    ZVChatProxy::Instance()->setChatConfig(RefDefs::F_GAME_SERVER, config->socketCf.socketIp);
    ZVChatProxy::Instance()->setChatConfig(RefDefs::F_GAME_PORT, config->socketCf.socketPort);
  }
  ZVTools::ZVRemoteConsole::InitSocket();
}

void SocketMessageCenter::onDestroy() {
  RemoveScmd(ChatLine);
  clearSocket();
}

// Only notes who is to log in. The next frame moves on to gameReady, and the one after that makes
// the socket.
void SocketMessageCenter::CreateRequestSocket(const std::string& id, const std::string& name) {
  playerID = id;
  playerName = name;
  mUnheard.clear();
  mStatus = SK_STATUS::request;
}

void SocketMessageCenter::clearSocket() {
  mLastRecvSocketTime = MAX_PRE_TIME;
  mRetryTimes = 0;
  // The member is emptied first, so that nothing called from here on finds the old socket, and a
  // repeated call does no harm.
  const std::shared_ptr<RefSocket> socket = std::exchange(mGameSocket, nullptr);
  if (!socket) return;
  ZVGdb::L("Clear Socket!");
  // Detached before closing, so that events raised by the close skip this component.
  socket->removeListener(this);
  socket->close();
}

void SocketMessageCenter::Destory() { clearSocket(); }

void SocketMessageCenter::SetDisconnect() {
  ZVGdb::L("SetDisconnect...");
  // The socket is closed in the next frame, not here, which allows a call from within a socket's
  // callback.
  mStatus = SK_STATUS::disconnect;
}

void SocketMessageCenter::SetReconnect() {
  ZVGdb::L("SetReconnect...");
  // Other states are left alone, so a link that was ended on purpose is not revived.
  if (mStatus == SK_STATUS::error) mStatus = SK_STATUS::retry;
}

bool SocketMessageCenter::CheckSocketStatus() {
  // No socket at all also gives false; true means that a dead one was found and a retry has been
  // started.
  if (!mGameSocket || mGameSocket->Connected()) return false;
  ZVGdb::L("CheckSocketStatus....");
  mStatus = SK_STATUS::retry;
  return true;
}

// Nothing is queued: without a link the command is dropped and the caller gets false. True means
// that the socket took it, not that it arrived.
bool SocketMessageCenter::Send(const ZVMessage& command) {
  if (!mGameSocket || !mGameSocket->Connected()) return false;
  mGameSocket->sendMessage(command);
  return true;
}

void SocketMessageCenter::PrintErrors() {
  const std::string errors = ZVChatProxy::Instance()->LogErr();
  if (errors.empty()) return;
  ZVGdb::L("Error: " + errors);
  ZVChatProxy::Instance()->clearErr();
}

void SocketMessageCenter::onFrame() {
  PrintErrors();
  if (ShowSocket) DrawState();
  switch (mStatus) {
    case SK_STATUS::request:
    case SK_STATUS::getServer:
      mStatus = SK_STATUS::gameReady;
      break;
    case SK_STATUS::gameReady:
      // The first connection answers with chatConnected, a repeated one with ReconnectConnected;
      // that choice decides which login is sent.
      CreateGameSocket({this, &SocketMessageCenter::chatConnected});
      mStartConnectTime = Clock::realNow();
      mLastRecvSocketTime = MAX_PRE_TIME;
      mStatus = SK_STATUS::WaitConnected;
      break;
    case SK_STATUS::WaitConnected:
      UpdateFirstConnect();
      break;
    case SK_STATUS::reconnected:
      // The outage is over, so the next one is timed from its own start.
      mBeginDiscntTime = 0;
      [[fallthrough]];
    case SK_STATUS::gameConnected:
      mStatus = SK_STATUS::normal;
      QuvLua::QelCsProxy::Instance()->SetSocketListener();
      break;
    case SK_STATUS::normal:
      UpdateNormal();
      break;
    case SK_STATUS::error:
      ZVGdb::L("SK_STATUS.error....");
      mStatus = SK_STATUS::retry;
      break;
    case SK_STATUS::retry:
      Retry();
      break;
    case SK_STATUS::WaitingForReconnecting:
      UpdateReconnect();
      break;
    case SK_STATUS::disconnect:
      clearSocket();
      mStatus = SK_STATUS::None;
      break;
    case SK_STATUS::NetworkUnreachable:
      // Leaves this state only when a socket exists again.
      if (mGameSocket) mStatus = SK_STATUS::normal;
      break;
    case SK_STATUS::None:
    case SK_STATUS::offline:
      break;
  }
}

// The updates below may do anything, also end the link: only what is still so afterwards counts.
void SocketMessageCenter::UpdateFirstConnect() {
  // The local pointer keeps the socket alive while a callback empties the member.
  if (const auto socket = mGameSocket) socket->update();
  if (mStatus != SK_STATUS::WaitConnected) return;
  if (Clock::realNow() - mStartConnectTime <= MaxReconnectTime) return;
  clearSocket();
  // Starts over with a new socket and still as a first login, since none has been sent.
  mStatus = SK_STATUS::gameReady;
}

void SocketMessageCenter::UpdateNormal() {
  const auto socket = mGameSocket;
  if (!socket) return;
  // Without a login no heartbeat finds out that the server has gone.
  bool lost = !socket->Connected() || (!isLogin && socket->PeerHasGone());
  if (!lost) {
    // The heartbeat comes first: it restarts the wait for an answer before the timeout is checked.
    Heartbeat();
    lost = CheckTimeout();
  }
  socket->update();
  // The update may have changed the status, for example to disconnect, and that must not be
  // overwritten with an error.
  if (!lost || mStatus != SK_STATUS::normal) return;
  ZVGdb::L("Socket timeout....");
  mStatus = SK_STATUS::error;
}

void SocketMessageCenter::Retry() {
  // A server that ends every link at once is not asked on each frame.
  if (Clock::realNow() - mBeginReconnectTime < MinRetryInterval) return;
  clearSocket();
  CreateGameSocket({this, &SocketMessageCenter::ReconnectConnected});
  mStatus = SK_STATUS::WaitingForReconnecting;
  mBeginReconnectTime = Clock::realNow();
  // Set at the first retry of an outage and kept for those that follow; below 1 means that no
  // outage is being timed. If the first retry was at 100 and this one is at 130, 30 is compared
  // with MaxDiscntTime.
  if (mBeginDiscntTime < 1) mBeginDiscntTime = mBeginReconnectTime;
  // The other link to the servers finds out whether the session has ended.
  if (mBeginReconnectTime - mBeginDiscntTime > MaxDiscntTime) {
    ZVSnsProxy::Instance()->SendHeartbeat();
  }
}

void SocketMessageCenter::UpdateReconnect() {
  const auto socket = mGameSocket;
  if (!socket) {
    mStatus = SK_STATUS::NetworkUnreachable;
    return;
  }
  socket->update();
  // ReconnectConnected has moved the status on if the link came up during the update.
  if (mStatus != SK_STATUS::WaitingForReconnecting) return;
  if (Clock::realNow() - mBeginReconnectTime > MaxReconnectTime) mStatus = SK_STATUS::retry;
}

void SocketMessageCenter::CreateGameSocket(const RefDefs::DlgConnected& onConnected) {
  // Address and port are read each time, so a changed setting takes effect with the next socket.
  const std::string host = ZVChatProxy::Instance()->getChatConfig(RefDefs::F_GAME_SERVER).text();
  const int port = ZVChatProxy::Instance()->getChatConfig(RefDefs::F_GAME_PORT).as<int>();
  ZVGdb::L(text::format("F_GAME_SERVER = {0}, port = {1}", {host, port}));
  mGameSocket = std::make_shared<RefSocket>();
  canSendCheckCmdList = false;  // until the login there is answered
  // Attached before connecting, so that the events of the connection find a listener.
  mGameSocket->AddListener(this, onConnected, {this, &SocketMessageCenter::chatReceivedArguments},
                           {this, &SocketMessageCenter::chatException});
  mGameSocket->connect(host, port);
}

bool SocketMessageCenter::chatConnected(ZVChat::ASocket* /*socket*/) {
  ZVGdb::L(fmt::format("chatConnected......{}", Random::below(100, 200)));
  PrintErrors();
  // Without a player no login is sent and the status stays at WaitConnected, so UpdateFirstConnect
  // begins anew once MaxReconnectTime has passed.
  if (const auto player = knownPlayer()) {
    SendLogin(loginOf<Ccmd10000>(*player, playerID, playerName));
    mStatus = SK_STATUS::gameConnected;
  }
  // True lets the observers behind this one hear of the connection too.
  return true;
}

void SocketMessageCenter::SendLogin(const Ccmd10000& cmd) {
  ZVGdb::L(fmt::format("Do login......{}", Random::below(100, 200)));
  if (Send(cmd)) ZVGdb::L("SendLogin" + cmd.c_acc_name);
}

bool SocketMessageCenter::ReconnectConnected(ZVChat::ASocket* /*socket*/) {
  ZVGdb::E("ReconnectConnected...");
  // The status then stays at WaitingForReconnecting, and UpdateReconnect turns to another retry
  // when the time is up.
  if (!knownPlayer()) return true;
  SendReconnect();
  mStatus = SK_STATUS::reconnected;
  // What was paid for meanwhile.
  if (SnsGameManager* session = SnsGameManager::instance()) session->SendNativePayNotify();
  VipManager::Instance()->ReadVipData();
  return true;
}

void SocketMessageCenter::SendReconnect() {
  const auto player = knownPlayer();
  if (!player) return;
  ZVGdb::L(fmt::format("Do reconnect......{}", Random::below(100, 200)));
  if (Send(loginOf<Ccmd10011>(*player, playerID, playerName))) {
    ZVGdb::L("SendReconnect = " + playerName);
  }
}

void SocketMessageCenter::chatException(const SocketError& error, ZVChat::ASocket* /*socket*/) {
  const std::string message = text::format("socket msg:{0}", {error.message});
  ZVGdb::E(text::format("{0} code:{1}, scode:{2}, ncode{3}, from {4}",
                        {message, error.code, error.name, error.code, error.place}));
  // The status is not touched yet; the retry waits a second and then checks whether it still
  // applies.
  run(AsyncRetry());
}

// Only for the socket that has failed: meanwhile the link may have been closed, or stand again.
Routine SocketMessageCenter::AsyncRetry() {
  // Holding the pointer also keeps the old socket's address from being reused, so the comparison
  // below cannot mistake a new socket for it.
  const std::shared_ptr<RefSocket> failed = mGameSocket;
  co_await seconds(1);
  const bool closed = mStatus == SK_STATUS::None || mStatus == SK_STATUS::disconnect;
  if (failed && failed == mGameSocket && !closed) mStatus = SK_STATUS::retry;
}

const SocketMessageCenter_NetErrData& SocketMessageCenter::Settings() {
  static const NetErrData usual;
  if (!mNetCfg) {
    const bool read = guarded("reading the heartbeat's settings", [this] {
      mNetCfg = Conf::GameplayConfManager::Instance()->GetConfig<NetErrConf>();
    });
    // After a failed read the defaults stay in place and the read is not repeated. A read that
    // gives null falls back to the usual values, and the next call tries again.
    if (!read) mNetCfg = std::make_shared<NetErrConf>();
  }
  return mNetCfg ? mNetCfg->Data() : usual;
}

void SocketMessageCenter::Heartbeat() {
  const double now = Clock::realNow();
  if (now - mLastSendTime < Settings().heartBeat) return;
  // The interval also runs without a login, so the first heartbeat after one waits until the
  // current interval has ended.
  mLastSendTime = now;
  if (!isLogin) return;
  // The wait for an answer starts here, even if sending fails, so a failed heartbeat counts as
  // unanswered.
  mLastRecvSocketTime = now;
  ZVGdb::L("heart beat ==>" + text::number(now));
  Send(Ccmd10006());
}

// Each heartbeat that is not answered in time counts once.
bool SocketMessageCenter::CheckTimeout() {
  const double now = Clock::realNow();
  // A negative time means that no answer is awaited. Take heartBeat 10 and timeOut 6: a heartbeat
  // at 100 is counted just after 106, and the next one at 110 restarts the wait before it could be
  // counted twice.
  if (mLastRecvSocketTime < 0 || now - mLastRecvSocketTime <= Settings().timeOut) return false;
  // Moved on so that the next frame does not count the same silence again.
  mLastRecvSocketTime = now;
  // With retryTimes 3 the third count reports the loss, unless the count was reset in between.
  return ++mRetryTimes >= Settings().retryTimes;
}

void SocketMessageCenter::DrawState() {
  DebugGui::panel(*this, [this] {
    const float left = Display::size().x - 200;
    DebugGui::at({left, 0, 200, 30});
    // Shows the status as it was when the button was last pressed, not the current one.
    DebugGui::label(skStateStr, {1, 0, 0, 1});
    DebugGui::at({left, 30, 200, 80});
    if (DebugGui::button("SocketState")) skStateStr = enumText(mStatus);
  });
}
