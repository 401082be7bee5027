#include "scripting/QelCsProxy.h"

#include "engine/time/Routine.h"

namespace QuvLua {

void QelCsProxy::SendSnsLuaEvent(const std::string& /*data*/,
                                 const std::shared_ptr<ScriptFunction>& /*func*/,
                                 const std::shared_ptr<ScriptTable>& /*tbl*/) {
  NOT_BUILT();
}

void QelCsProxy::OnSnsLuaEventReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void QelCsProxy::SendRequest(const std::string& /*url*/, const std::shared_ptr<ValueMap>& /*dt*/,
                             const std::shared_ptr<ScriptFunction>& /*func*/,
                             const std::shared_ptr<ScriptTable>& /*tbl*/) {
  NOT_BUILT();
}

Routine QelCsProxy::AynscCreateWwwRequest(std::string /*data*/,
                                          std::shared_ptr<ScriptFunction> /*func*/) {
  NOT_BUILT();
}

void QelCsProxy::SetSnsReceived() { NOT_BUILT(); }

void QelCsProxy::ClearSnsReceived() { NOT_BUILT(); }

bool QelCsProxy::SnsReceived(const std::shared_ptr<ZVSnsEvent>& /*obj*/) { NOT_BUILT(); }

void QelCsProxy::BeforeSnsSent(const std::shared_ptr<JsonMap>& /*sent*/) { NOT_BUILT(); }

void QelCsProxy::OnSnsSent(const std::shared_ptr<JsonMap>& /*sent*/) { NOT_BUILT(); }

void QelCsProxy::SetSnsHeartbeatDelta(float /*t*/) { NOT_BUILT(); }

void QelCsProxy::RestoreHeartbeatDelta() { NOT_BUILT(); }

void QelCsProxy::SetTimeouts(float /*a*/, float /*b*/, float /*c*/) { NOT_BUILT(); }

void QelCsProxy::SetLoginData(const std::shared_ptr<JsonMap>& /*recv*/) { NOT_BUILT(); }

void QelCsProxy::SetSocketListener() { NOT_BUILT(); }

void QelCsProxy::ClearSocketListener() { NOT_BUILT(); }

bool QelCsProxy::OnSocketConnect(ZVChat::ASocket* /*socket*/) { NOT_BUILT(); }

bool QelCsProxy::OnSocketMessageReceived(const std::shared_ptr<ZVMessage>& /*args*/,
                                         ZVChat::ASocket* /*theSocket*/) {
  NOT_BUILT();
}

void QelCsProxy::OnSocketExcept(const SocketError& /*error*/, ZVChat::ASocket* /*socket*/) {
  NOT_BUILT();
}

void QelCsProxy::QuitGame() { NOT_BUILT(); }

void QelCsProxy::OnSnsDestroy() { NOT_BUILT(); }

void QelCsProxy::OnGameDestroy() { NOT_BUILT(); }

}  // namespace QuvLua
