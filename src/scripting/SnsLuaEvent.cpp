/*
 * Carries a script's request and its callback: SetLuaData fills in the parameters, NotifyLuaEvent
 * hands code and reply to the function, and Clear drops the references.
 */
#include "scripting/SnsLuaEvent.h"

#include "core/json/RuntimeJSON.h"
#include "engine/script/ScriptTable.h"

using VqJson::RuntimeJSON;

namespace QuvLua {

DESCRIBE(ClsCmd) { FIELDS(action, signature); }

DESCRIBE(SnsLuaEvent, ZVSnsEvent) {}

void SnsLuaEvent::SetLuaData(const std::string& jstr, const std::shared_ptr<ScriptFunction>& func,
                             const std::shared_ptr<ScriptTable>& tbl) {
  mSkrelFunc = func;
  mLuaTbl = tbl;
  const JsonValue data = RuntimeJSON::jsonDecode(jstr);
  // The function is stored by now, so text that is no JSON object adds no parameters but can still
  // be answered.
  if (!data.map()) return;
  for (const auto& [key, value] : *data.map()) addJsonData(key, value);
}

void SnsLuaEvent::NotifyLuaEvent() {
  if (!mSkrelFunc) return;
  ValueList arguments{static_cast<int>(code), RuntimeJSON::jsonEncode(RecvData())};
  // A script method thus gets (table, code, reply), a plain function (code, reply).
  if (mLuaTbl) arguments.insert(arguments.begin(), mLuaTbl);
  const ScriptResult result = mSkrelFunc->call(arguments);
  if (!result.ok()) Log::error("{}", result.error);
}

void SnsLuaEvent::Clear() {
  mSkrelFunc = nullptr;
  mLuaTbl = nullptr;
}

}  // namespace QuvLua
