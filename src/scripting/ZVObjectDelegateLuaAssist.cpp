#include "scripting/ZVObjectDelegateLuaAssist.h"

namespace SkrelFramework {

DESCRIBE_ENUM(cDelegateSk) { MEMBERS(None, VoidClick, OneClick, TwoClick); }

void ZVDelegateDataRef::Clear() { NOT_BUILT(); }

DESCRIBE(ZVObjectDelegateLuaAssist) {
  PROPERTIES(Data, LuaProxy);
  FUNCTIONS(NewInstance, InitVoidFieldDelegate, InitOneFieldDelegate, InitTwoFieldDelegate, Notify,
            ClearDelegates, ClearLuaProxy, Clear);
}

std::shared_ptr<ZVObjectDelegateLuaAssist> ZVObjectDelegateLuaAssist::NewInstance() { NOT_BUILT(); }

const std::shared_ptr<QuvData::LuaObserverProxy>& ZVObjectDelegateLuaAssist::LuaProxy() {
  NOT_BUILT();
}

void ZVObjectDelegateLuaAssist::InitVoidFieldDelegate(const Value& /*target*/,
                                                      const std::string& /*name*/) {
  NOT_BUILT();
}

void ZVObjectDelegateLuaAssist::InitOneFieldDelegate(const Value& /*target*/,
                                                     const std::string& /*name*/,
                                                     const Value& /*argType*/) {
  NOT_BUILT();
}

void ZVObjectDelegateLuaAssist::InitTwoFieldDelegate(const Value& /*target*/,
                                                     const std::string& /*name*/,
                                                     const Value& /*argType1*/,
                                                     const Value& /*argType2*/) {
  NOT_BUILT();
}

void ZVObjectDelegateLuaAssist::Notify(const ValueList& /*args*/) { NOT_BUILT(); }

void ZVObjectDelegateLuaAssist::ClearDelegates() { NOT_BUILT(); }

void ZVObjectDelegateLuaAssist::ClearLuaProxy() { NOT_BUILT(); }

void ZVObjectDelegateLuaAssist::Clear() { NOT_BUILT(); }

ZVDelegateDataRef* ZVObjectDelegateLuaAssist::FindDataRef(std::vector<ZVDelegateDataRef>& /*list*/,
                                                          const Value& /*target*/,
                                                          const std::string& /*name*/) {
  NOT_BUILT();
}

ZVDelegateDataRef& ZVObjectDelegateLuaAssist::AddDataRef(std::vector<ZVDelegateDataRef>& /*list*/,
                                                         const Value& /*target*/,
                                                         const std::string& /*name*/,
                                                         const Field* /*member*/,
                                                         const Value::Call& /*callback*/) {
  NOT_BUILT();
}

}  // namespace SkrelFramework

namespace QuvLua {

DESCRIBE(UiCustomDelegateLuaAssist, UiLuaAssist) {
  FUNCTIONS(InitUiEvents, InitVoidFieldDelegate, InitOneFieldDelegate, InitTwoFieldDelegate,
            ClearDelegates);
}

void UiCustomDelegateLuaAssist::InitUiEvents(const Type& /*type*/) { NOT_BUILT(); }

void UiCustomDelegateLuaAssist::InitVoidFieldDelegate(const Type& /*type*/,
                                                      const std::string& /*name*/) {
  NOT_BUILT();
}

void UiCustomDelegateLuaAssist::InitOneFieldDelegate(const Type& /*type*/,
                                                     const std::string& /*name*/,
                                                     const Value& /*argType*/) {
  NOT_BUILT();
}

void UiCustomDelegateLuaAssist::InitTwoFieldDelegate(const Type& /*type*/,
                                                     const std::string& /*name*/,
                                                     const Value& /*argType1*/,
                                                     const Value& /*argType2*/) {
  NOT_BUILT();
}

void UiCustomDelegateLuaAssist::ClearDelegates() { NOT_BUILT(); }

void UiCustomDelegateLuaAssist::InitEvents() { NOT_BUILT(); }

void UiCustomDelegateLuaAssist::onDestroy() { NOT_BUILT(); }

void UiCustomDelegateLuaAssist::Clear() { NOT_BUILT(); }

}  // namespace QuvLua
