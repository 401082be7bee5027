/*
 * SendSnsLuaEvent decodes a script's request and starts Answer as a routine, which calls the
 * script's function a second later with code 0. A request for hero.buyHero gets its own hero and
 * msg back, while other names get an empty text.
 */
#include "scripting/ServerApiManager.h"

#include "core/json/RuntimeJSON.h"
#include "engine/script/ScriptTable.h"
#include "engine/time/Routine.h"
#include "net/session/SnsGlobal.h"

using VqJson::RuntimeJSON;

namespace QuvLua {

DESCRIBE(ServerApiManager, Object) { FUNCTIONS(Instance, SendSnsLuaEvent); }

void ServerApiManager::SendSnsLuaEvent(const std::string& data,
                                       const std::shared_ptr<ScriptFunction>& func,
                                       const std::shared_ptr<ScriptTable>& tbl) {
  const auto request = RuntimeJSON::jsonDecode(data).as<std::shared_ptr<JsonMap>>();
  if (request && func) SnsGlobal::instance()->run(Answer(request, func, tbl));
}

// The parameters are copies because the routine waits first, and references to the caller's
// objects could dangle by then.
Routine ServerApiManager::Answer(std::shared_ptr<JsonMap> request,
                                 std::shared_ptr<ScriptFunction> func,
                                 std::shared_ptr<ScriptTable> tbl) {
  co_await seconds(1);
  std::string text;
  if (request->get("api_name") == JsonValue("hero.buyHero")) {
    JsonMap reply;
    for (const char* const key : {"hero", "msg"}) {
      // A key that the request lacks is left out.
      if (const JsonValue* const value = request->find(key)) reply[key] = *value;
    }
    reply["code"] = 0;
    text = RuntimeJSON::jsonEncode(reply);
  }
  const ScriptResult result = func->call({tbl, 0, text});
  if (!result.ok()) Log::error("{}", result.error);
}

}  // namespace QuvLua
