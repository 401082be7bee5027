#include "scripting/SnsLuaEvent.h"

namespace QuvLua {

DESCRIBE(ClsCmd) { FIELDS(action); }

DESCRIBE(SnsLuaEvent, ZVSnsEvent) {}

void SnsLuaEvent::SetLuaData(const std::string& /*jstr*/,
                             const std::shared_ptr<ScriptFunction>& /*func*/,
                             const std::shared_ptr<ScriptTable>& /*tbl*/) {
  NOT_BUILT();
}

void SnsLuaEvent::NotifyLuaEvent() { NOT_BUILT(); }

void SnsLuaEvent::Clear() { NOT_BUILT(); }

}  // namespace QuvLua
