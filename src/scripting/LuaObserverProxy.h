// Script functions that observe an object of the game. Each is called with its own script table,
// the object, and what has happened.
#pragma once

class ScriptFunction;
class ScriptTable;

namespace QuvData {

struct LuaObserverRef {
  std::shared_ptr<ScriptTable> luaTbl;
  std::shared_ptr<ScriptFunction> luaFunc;
  bool operator==(const LuaObserverRef&) const = default;
};

class LuaObserverProxy {
 public:
  static std::shared_ptr<LuaObserverProxy> NewInstance(const Value& data = {});

  const Value& Data() const { return mData; }
  void SetData(const Value& data) { mData = data; }
  // Both may be none; the same pair counts once.
  void AddObserver(const std::shared_ptr<ScriptTable>& tbl,
                   const std::shared_ptr<ScriptFunction>& func);
  void RemoveObserver(const std::shared_ptr<ScriptTable>& tbl,
                      const std::shared_ptr<ScriptFunction>& func);
  void ClearObservers() { mObservers.clear(); }
  // The last one first. Who fails is removed.
  void Notify(const ValueList& args = {}) { NotifyOf(mData, args); }
  // For an owner that is the object itself: a list bound to it would keep both alive for ever.
  void NotifyOf(const Value& data, const ValueList& args);

 private:
  Value mData;
  std::vector<LuaObserverRef> mObservers;
  DESCRIBED(LuaObserverProxy)
};

}  // namespace QuvData
