/*
 * Replaces callback fields, found by name, with forwarders that report to script observers. Both
 * assists use the same static TakeOver, which checks the field, writes the forwarder and records
 * it in the caller's list. That list prevents a second take-over and tells ClearDelegates which
 * fields to empty. The component assist first binds a widget of the node and uses the proxy's data
 * as the target.
 */
#include "scripting/ZVObjectDelegateLuaAssist.h"

#include "engine/object/Node.h"
#include "scripting/LuaObserverProxy.h"

namespace SkrelFramework {

DESCRIBE_ENUM(cDelegateSk) { MEMBERS(None, VoidClick, OneClick, TwoClick); }

// The callback that was there before the take-over is not kept, so it does not come back.
void ZVDelegateDataRef::Clear() {
  if (const Value::Instance* const object = tgtObj.instance())
    dlgFld->set(object->pointer, Value());
  *this = {};
}

DESCRIBE(ZVObjectDelegateLuaAssist) {
  PROPERTIES(Data, LuaProxy);
  FUNCTIONS(NewInstance, InitVoidFieldDelegate, InitOneFieldDelegate, InitTwoFieldDelegate, Notify,
            ClearDelegates, ClearLuaProxy, Clear);
}

std::shared_ptr<ZVObjectDelegateLuaAssist> ZVObjectDelegateLuaAssist::NewInstance() {
  return std::make_shared<ZVObjectDelegateLuaAssist>();
}

const std::shared_ptr<QuvData::LuaObserverProxy>& ZVObjectDelegateLuaAssist::LuaProxy() {
  if (!mLuaProxy) mLuaProxy = QuvData::LuaObserverProxy::NewInstance();
  return mLuaProxy;
}

void ZVObjectDelegateLuaAssist::InitVoidFieldDelegate(const Value& target,
                                                      const std::string& name) {
  Bind(target, name, 0);
}

// Which values a callback has is known; a script that names none wants no callback there.
void ZVObjectDelegateLuaAssist::InitOneFieldDelegate(const Value& target, const std::string& name,
                                                     const Value& argType) {
  Bind(target, name, argType.isNone() ? -1 : 1);
}

void ZVObjectDelegateLuaAssist::InitTwoFieldDelegate(const Value& target, const std::string& name,
                                                     const Value& argType1, const Value& argType2) {
  Bind(target, name, argType1.isNone() || argType2.isNone() ? -1 : 2);
}

// A pair of object and name that is already listed returns early and leaves the last bound object
// as it was.
void ZVObjectDelegateLuaAssist::Bind(const Value& target, const std::string& name, int count) {
  if (FindDataRef(mDlgLst, target, name)) return;
  mData = target;
  // The target holds the forwarder and this assist's list holds the target, so a strong pointer
  // here would keep the assist alive through its own list.
  TakeOver(mDlgLst, target, name, count, [self = weak_from_this()](const ValueList& args) {
    if (const auto assist = self.lock()) assist->Notify(args);
  });
}

void ZVObjectDelegateLuaAssist::Notify(const ValueList& args) {
  // The copy keeps the proxy alive while observers run, even if one of them calls Clear.
  if (const auto observers = mLuaProxy) observers->NotifyOf(shared_from_this(), args);
}

void ZVObjectDelegateLuaAssist::ClearDelegates() {
  // The member list is empty before the first entry is cleared, so code run by a clear cannot
  // disturb this loop.
  for (ZVDelegateDataRef& one : std::exchange(mDlgLst, {})) one.Clear();
}

void ZVObjectDelegateLuaAssist::ClearLuaProxy() {
  if (mLuaProxy) mLuaProxy->ClearObservers();
  mLuaProxy = nullptr;
}

// The proxy goes first, so a callback fired while the fields are being emptied finds no observers.
void ZVObjectDelegateLuaAssist::Clear() {
  ClearLuaProxy();
  ClearDelegates();
}

// The pointer leads into the vector and is valid only until the list changes.
ZVDelegateDataRef* ZVObjectDelegateLuaAssist::FindDataRef(std::vector<ZVDelegateDataRef>& list,
                                                          const Value& target,
                                                          const std::string& name) {
  const auto found = std::ranges::find_if(list, [&](const ZVDelegateDataRef& one) {
    return one.fldName == name && one.tgtObj == target;
  });
  return found == list.end() ? nullptr : &*found;
}

ZVDelegateDataRef& ZVObjectDelegateLuaAssist::AddDataRef(std::vector<ZVDelegateDataRef>& list,
                                                         const Value& target,
                                                         const std::string& name,
                                                         const Field* member,
                                                         const Value::Call& callback) {
  ZVDelegateDataRef* const known = FindDataRef(list, target, name);
  return known ? *known : list.emplace_back(ZVDelegateDataRef{target, name, member, callback});
}

// Does nothing unless the target holds an object whose type has a callback field of that name that
// is not yet listed.
void ZVObjectDelegateLuaAssist::TakeOver(std::vector<ZVDelegateDataRef>& list, const Value& target,
                                         const std::string& name, int count,
                                         const std::function<void(const ValueList&)>& notify) {
  const Value::Instance* const object = target.instance();
  const Field* const member = object ? object->type->field(name) : nullptr;
  if (!member || member->type->kind != Kind::Callback || FindDataRef(list, target, name)) return;
  Value::Call forwarder;
  if (count >= 0) {
    forwarder = std::make_shared<Callable>([count, notify](ValueList values) {
      // Fits the values to the count, then puts the kind in front. With count 1, a callback fired
      // with (a, b) is cut to (a) and reported as (2, a), where 2 is OneClick. With count 2 and
      // only (a), an empty value is added, which gives (3, a, empty).
      values.resize(static_cast<std::size_t>(count));
      values.insert(values.begin(), count + 1);
      notify(values);
      return Value();
    });
  }
  // A negative count leaves the forwarder empty, so the field is emptied. The entry is still
  // recorded, and a later take-over of the same field has no effect until the delegates are
  // cleared.
  member->set(object->pointer, forwarder ? Value(forwarder) : Value());
  AddDataRef(list, target, name, member, forwarder);
}

}  // namespace SkrelFramework

namespace QuvLua {

DESCRIBE(UiCustomDelegateLuaAssist, UiLuaAssist) {
  FUNCTIONS(InitUiEvents, InitVoidFieldDelegate, InitOneFieldDelegate, InitTwoFieldDelegate,
            ClearDelegates);
}

void UiCustomDelegateLuaAssist::InitUiEvents(const Type& type) {
  mUiType = &type;
  InitEvents();
}

// Runs again for each take-over, so the proxy's data follows the class named last.
void UiCustomDelegateLuaAssist::InitEvents() {
  Component* const widget = mUiType ? node().get(*mUiType) : nullptr;
  if (widget) {
    Bind(widget);
  } else {
    enabled(false);
  }
}

void UiCustomDelegateLuaAssist::InitVoidFieldDelegate(const Type& type, const std::string& name) {
  TakeOver(type, name, 0);
}

void UiCustomDelegateLuaAssist::InitOneFieldDelegate(const Type& type, const std::string& name,
                                                     const Value& argType) {
  TakeOver(type, name, argType.isNone() ? -1 : 1);
}

void UiCustomDelegateLuaAssist::InitTwoFieldDelegate(const Type& type, const std::string& name,
                                                     const Value& argType1, const Value& argType2) {
  TakeOver(type, name, argType1.isNone() || argType2.isNone() ? -1 : 2);
}

// Binding must come first, because the target handed on is the proxy's data that InitUiEvents
// sets.
void UiCustomDelegateLuaAssist::TakeOver(const Type& type, const std::string& name, int count) {
  InitUiEvents(type);
  SkrelFramework::ZVObjectDelegateLuaAssist::TakeOver(
      mDlgLst, LuaProxy()->Data(), name, count,
      [self = Ref<UiCustomDelegateLuaAssist>(this)](const ValueList& args) {
        // The reference is tested on every call because the widget's callback can outlast this
        // assist.
        if (self) self->Notify(args);
      });
}

void UiCustomDelegateLuaAssist::ClearDelegates() {
  for (SkrelFramework::ZVDelegateDataRef& one : std::exchange(mDlgLst, {})) one.Clear();
}

// Clear also does the base class's work of dropping the proxy, so the base version is not called.
void UiCustomDelegateLuaAssist::onDestroy() { Clear(); }

void UiCustomDelegateLuaAssist::Clear() {
  ClearLuaProxy();
  ClearDelegates();
}

}  // namespace QuvLua
