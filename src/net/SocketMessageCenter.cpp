/*
 * Describes SocketMessageCenter and its network-error settings, and defines its connection side:
 * creating and clearing the socket, status checks, login, reconnect, heartbeat and timeout. Socket
 * events arrive through chatConnected, ReconnectConnected and chatException, which receive the
 * socket as a raw pointer. Command handling and sending are in two sibling files.
 */
#include "net/SocketMessageCenter.h"

#include "engine/time/Routine.h"

DESCRIBE(SocketMessageCenter::NetErrData) { FIELDS(heartBeat, timeOut, retryTimes); }

DESCRIBE(SocketMessageCenter::NetErrConf) { FIELDS(jsonNetErr); }

// Returns a const reference, so callers can read the settings but not change them through it, and
// the object behind it has to outlive the call.
const SocketMessageCenter_NetErrData& SocketMessageCenter_NetErrConf::Data() { NOT_BUILT(); }

DESCRIBE(SocketMessageCenter, Component) {
  PARTS(ShowSocket);
  CONSTANTS(MAX_PRE_TIME, MaxReconnectTime, MaxDiscntTime);
}

SocketMessageCenter* SocketMessageCenter::instance() { NOT_BUILT(); }

void SocketMessageCenter::CreateRequestSocket(const std::string& /*playerId*/,
                                              const std::string& /*playerName*/) {
  NOT_BUILT();
}

void SocketMessageCenter::clearSocket() { NOT_BUILT(); }

void SocketMessageCenter::Destory() { NOT_BUILT(); }

void SocketMessageCenter::SetDisconnect() { NOT_BUILT(); }

void SocketMessageCenter::SetReconnect() { NOT_BUILT(); }

bool SocketMessageCenter::CheckSocketStatus() { NOT_BUILT(); }

void SocketMessageCenter::SendLogin(const protocol::c2s::Ccmd10000& /*cmd*/) { NOT_BUILT(); }

void SocketMessageCenter::SendReconnect() { NOT_BUILT(); }

void SocketMessageCenter::onWake() { NOT_BUILT(); }

void SocketMessageCenter::onDestroy() { NOT_BUILT(); }

void SocketMessageCenter::onFrame() { NOT_BUILT(); }

void SocketMessageCenter::CreateGameSocket(const RefDefs::DlgConnected& /*onConnected*/) {
  NOT_BUILT();
}

// Has the same signature as ReconnectConnected, so either one fits wherever a bool callback taking
// an ASocket pointer is wanted.
bool SocketMessageCenter::chatConnected(ZVChat::ASocket* /*socket*/) { NOT_BUILT(); }

bool SocketMessageCenter::ReconnectConnected(ZVChat::ASocket* /*socket*/) { NOT_BUILT(); }

void SocketMessageCenter::chatException(const SocketError& /*error*/, ZVChat::ASocket* /*socket*/) {
  NOT_BUILT();
}

// Returns a Routine, unlike the void and bool methods around it.
Routine SocketMessageCenter::AsyncRetry() { NOT_BUILT(); }

void SocketMessageCenter::UpdateNormal() { NOT_BUILT(); }

void SocketMessageCenter::Heartbeat() { NOT_BUILT(); }

bool SocketMessageCenter::CheckTimeout() { NOT_BUILT(); }

void SocketMessageCenter::DrawState() { NOT_BUILT(); }

// Fourteen states are listed, with mixed capitalisation. C++ names are case-sensitive, so normal
// and None must be written exactly as they appear here.
DESCRIBE_ENUM(SocketMessageCenter::SK_STATUS) {
  MEMBERS(None, request, getServer, gameReady, WaitConnected, gameConnected, normal, error, retry,
          WaitingForReconnecting, reconnected, offline, disconnect, NetworkUnreachable);
}
