/*
 * Reports four steps of a request to script observers: encoding, sending, decoding and receiving.
 * Each override runs the base step first and then notifies, so observers see the data as that step
 * left it. The first two pass the send data, the last two the received data.
 */
#include "scripting/ZVCustomLuaEvent.h"

#include "scripting/LuaObserverProxy.h"

namespace QuvLua {

DESCRIBE_ENUM(cLuaEventSk) { MEMBERS(None, OnEncode, OnSent, OnDecode, OnReceived); }

DESCRIBE(ZVCustomLuaEvent, ZVSnsEvent) {
  PROPERTIES(LuaProxy, LuaSendData, LuaRecvData);
  FUNCTIONS(SetApi, addJsonData, SetSnsDlg);
}

void ZVCustomLuaEvent::SetApi(const std::string& name) {
  api_name = name;
  addJsonData("api_name", name);
}

const std::shared_ptr<QuvData::LuaObserverProxy>& ZVCustomLuaEvent::LuaProxy() {
  if (!mLuaProxy) mLuaProxy = QuvData::LuaObserverProxy::NewInstance();
  return mLuaProxy;
}

void ZVCustomLuaEvent::Notify(cLuaEventSk step, const std::shared_ptr<JsonMap>& data) {
  // The event must be owned by a shared pointer, or shared_from_this throws.
  LuaProxy()->NotifyOf(shared_from_this(), {static_cast<int>(step), data});
}

void ZVCustomLuaEvent::encode() {
  ZVSnsEvent::encode();
  Notify(cLuaEventSk::OnEncode, SendData());
}

void ZVCustomLuaEvent::OnSent() {
  ZVSnsEvent::OnSent();
  Notify(cLuaEventSk::OnSent, SendData());
}

void ZVCustomLuaEvent::decode() {
  ZVSnsEvent::decode();
  Notify(cLuaEventSk::OnDecode, RecvData());
}

void ZVCustomLuaEvent::OnReceived() {
  ZVSnsEvent::OnReceived();
  Notify(cLuaEventSk::OnReceived, RecvData());
}

}  // namespace QuvLua
