// Let scripts hear any callback of the game by its name: one assist for components, one for all
// other objects. Observers get the object, the number of values plus one (cDelegateSk) and the
// values.
#pragma once

#include "scripting/UiLuaAssist.h"

namespace SkrelFramework {

enum class cDelegateSk : int { None = 0, VoidClick = 1, OneClick = 2, TwoClick = 3 };

// One callback that has been taken over.
struct ZVDelegateDataRef {
  Value tgtObj;
  std::string fldName;
  const Field* dlgFld = nullptr;
  Value::Call dlgInst;

  void Clear();  // the object has no callback there from here on
};

class ZVObjectDelegateLuaAssist : public std::enable_shared_from_this<ZVObjectDelegateLuaAssist> {
 public:
  static std::shared_ptr<ZVObjectDelegateLuaAssist> NewInstance();

  const Value& Data() const { return mData; }  // the object bound last
  const std::shared_ptr<QuvData::LuaObserverProxy>& LuaProxy();

  // Callbacks with no, one or two values.
  void InitVoidFieldDelegate(const Value& target, const std::string& name);
  void InitOneFieldDelegate(const Value& target, const std::string& name, const Value& argType);
  void InitTwoFieldDelegate(const Value& target, const std::string& name, const Value& argType1,
                            const Value& argType2);

  void Notify(const ValueList& args);
  void ClearDelegates();
  void ClearLuaProxy();
  void Clear();

  // The same object and name; none when it has not been taken over.
  static ZVDelegateDataRef* FindDataRef(std::vector<ZVDelegateDataRef>& list, const Value& target,
                                        const std::string& name);
  static ZVDelegateDataRef& AddDataRef(std::vector<ZVDelegateDataRef>& list, const Value& target,
                                       const std::string& name, const Field* member,
                                       const Value::Call& callback);
  // Replaces the object's callback of that name, once, by one that passes its first values on. A
  // count below 0 leaves the object without a callback.
  static void TakeOver(std::vector<ZVDelegateDataRef>& list, const Value& target,
                       const std::string& name, int count,
                       const std::function<void(const ValueList&)>& notify);

 private:
  void Bind(const Value& target, const std::string& name, int count);

  Value mData;
  std::vector<ZVDelegateDataRef> mDlgLst;
  std::shared_ptr<QuvData::LuaObserverProxy> mLuaProxy;
  DESCRIBED(ZVObjectDelegateLuaAssist)
};

}  // namespace SkrelFramework

namespace QuvLua {

class UiCustomDelegateLuaAssist : public UiLuaAssist {
 public:
  // Binds the assist to the node's component of that class, then takes over its callback.
  void InitUiEvents(const Type& type);
  void InitVoidFieldDelegate(const Type& type, const std::string& name);
  void InitOneFieldDelegate(const Type& type, const std::string& name, const Value& argType);
  void InitTwoFieldDelegate(const Type& type, const std::string& name, const Value& argType1,
                            const Value& argType2);
  void ClearDelegates();

  void InitEvents() override;
  void onDestroy() override;
  void Clear() override;

 private:
  void TakeOver(const Type& type, const std::string& name, int count);

  const Type* mUiType = nullptr;
  std::vector<SkrelFramework::ZVDelegateDataRef> mDlgLst;
  DESCRIBED(UiCustomDelegateLuaAssist)
};

}  // namespace QuvLua
