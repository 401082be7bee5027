// A request to the backend whose parameters come from the scripts, "api_name" among them.
#pragma once

#include "net/requests/ZVSnsEvent.h"

class ScriptFunction;
class ScriptTable;

namespace QuvLua {

// Script text that the game server sends, signed by the makers of the game.
struct ClsCmd {
  std::string action;
  std::string signature;  // of that text, in Base64
  DESCRIBED(ClsCmd)
};

class SnsLuaEvent : public ZVSnsEvent {
 public:
  // The parameters as JSON; the function gets the table, if there is one, and the reply.
  void SetLuaData(const std::string& jstr, const std::shared_ptr<ScriptFunction>& func,
                  const std::shared_ptr<ScriptTable>& tbl);
  void NotifyLuaEvent();
  void Clear();  // lets go of both

 private:
  std::shared_ptr<ScriptFunction> mSkrelFunc;
  std::shared_ptr<ScriptTable> mLuaTbl;
  DESCRIBED(SnsLuaEvent)
};

}  // namespace QuvLua
