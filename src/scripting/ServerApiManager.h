// Answers requests of scripts by itself, for scripts that are tried out without a backend.
#pragma once

#include "core/json/JsonValue.h"
#include "core/patterns/Singleton.h"

class Routine;
class ScriptFunction;
class ScriptTable;

namespace QuvLua {

class ServerApiManager : public Gof::Singleton<ServerApiManager> {
 public:
  // As QelCsProxy::SendSnsLuaEvent; the answer comes after a second.
  void SendSnsLuaEvent(const std::string& data, const std::shared_ptr<ScriptFunction>& func,
                       const std::shared_ptr<ScriptTable>& tbl);

 private:
  static Routine Answer(std::shared_ptr<JsonMap> request, std::shared_ptr<ScriptFunction> func,
                        std::shared_ptr<ScriptTable> tbl);
  DESCRIBED(ServerApiManager)
};

}  // namespace QuvLua
