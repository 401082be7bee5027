#include "scripting/ZVCustomLuaEvent.h"

namespace QuvLua {

DESCRIBE_ENUM(cLuaEventSk) { MEMBERS(None, OnEncode, OnSent, OnDecode, OnReceived); }

DESCRIBE(ZVCustomLuaEvent, ZVSnsEvent) {
  PROPERTIES(LuaProxy);
  FUNCTIONS(SetApi);
}

void ZVCustomLuaEvent::SetApi(const std::string& /*name*/) { NOT_BUILT(); }

const std::shared_ptr<QuvData::LuaObserverProxy>& ZVCustomLuaEvent::LuaProxy() { NOT_BUILT(); }

void ZVCustomLuaEvent::encode() { NOT_BUILT(); }

void ZVCustomLuaEvent::OnSent() { NOT_BUILT(); }

void ZVCustomLuaEvent::decode() { NOT_BUILT(); }

void ZVCustomLuaEvent::OnReceived() { NOT_BUILT(); }

}  // namespace QuvLua
