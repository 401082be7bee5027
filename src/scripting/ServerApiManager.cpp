#include "scripting/ServerApiManager.h"

namespace QuvLua {

DESCRIBE(ServerApiManager) { FUNCTIONS(Instance, SendSnsLuaEvent); }

void ServerApiManager::SendSnsLuaEvent(const std::string& /*data*/,
                                       const std::shared_ptr<ScriptFunction>& /*func*/,
                                       const std::shared_ptr<ScriptTable>& /*tbl*/) {
  NOT_BUILT();
}

}  // namespace QuvLua
