// Answers requests of scripts by itself, for scripts that are tried out without a backend.
#pragma once

#include "core/Singleton.h"

class ScriptFunction;
class ScriptTable;

namespace QuvLua {

class ServerApiManager : public Gof::Singleton<ServerApiManager> {
 public:
  // As QelCsProxy::SendSnsLuaEvent; the answer comes after a second.
  void SendSnsLuaEvent(const std::string& data, const std::shared_ptr<ScriptFunction>& func,
                       const std::shared_ptr<ScriptTable>& tbl);
  DESCRIBED(ServerApiManager)
};

}  // namespace QuvLua
