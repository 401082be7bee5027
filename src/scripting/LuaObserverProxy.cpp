/*
 * Keeps pairs of script table and function and calls them with the observed data. A pair is
 * compared as a whole, so one table may observe with several functions.
 */
#include "scripting/LuaObserverProxy.h"

#include "engine/script/ScriptTable.h"

namespace QuvData {

DESCRIBE(LuaObserverProxy) {
  PROPERTIES(Data);
  FUNCTIONS(NewInstance, AddObserver, RemoveObserver, Notify, SetData, ClearObservers);
}

std::shared_ptr<LuaObserverProxy> LuaObserverProxy::NewInstance(const Value& data) {
  const auto made = std::make_shared<LuaObserverProxy>();
  made->mData = data;
  return made;
}

void LuaObserverProxy::AddObserver(const std::shared_ptr<ScriptTable>& tbl,
                                   const std::shared_ptr<ScriptFunction>& func) {
  const LuaObserverRef observer{tbl, func};
  if (std::ranges::find(mObservers, observer) == mObservers.end()) mObservers.push_back(observer);
}

void LuaObserverProxy::RemoveObserver(const std::shared_ptr<ScriptTable>& tbl,
                                      const std::shared_ptr<ScriptFunction>& func) {
  std::erase(mObservers, LuaObserverRef{tbl, func});
}

void LuaObserverProxy::NotifyOf(const Value& data, const ValueList& args) {
  // Pairs without a function are dropped here, so the call below needs no null check.
  std::erase_if(mObservers, [](const LuaObserverRef& one) { return !one.luaFunc; });
  // The first place is filled with each observer's own table in the loop: args {5} arrive as
  // table, data, 5.
  ValueList all{nullptr, data};
  all.insert(all.end(), args.begin(), args.end());
  const std::vector<LuaObserverRef> present = mObservers;  // they may come and go meanwhile
  for (auto one = present.rbegin(); one != present.rend(); ++one) {
    // Skips an observer that an earlier call of this round has removed; one added meanwhile waits
    // for the next round.
    if (std::ranges::find(mObservers, *one) == mObservers.end()) continue;
    all[0] = one->luaTbl;
    if (!one->luaFunc->call(all).ok()) std::erase(mObservers, *one);
  }
}

}  // namespace QuvData
