#include "scripting/LuaObserverProxy.h"

namespace QuvData {

DESCRIBE(LuaObserverProxy) {
  PROPERTIES(Data);
  FUNCTIONS(NewInstance, AddObserver, RemoveObserver, Notify, SetData, ClearObservers);
}

std::shared_ptr<LuaObserverProxy> LuaObserverProxy::NewInstance(const Value& /*data*/) {
  NOT_BUILT();
}

void LuaObserverProxy::AddObserver(const std::shared_ptr<ScriptTable>& /*tbl*/,
                                   const std::shared_ptr<ScriptFunction>& /*func*/) {
  NOT_BUILT();
}

void LuaObserverProxy::RemoveObserver(const std::shared_ptr<ScriptTable>& /*tbl*/,
                                      const std::shared_ptr<ScriptFunction>& /*func*/) {
  NOT_BUILT();
}

void LuaObserverProxy::Notify(const ValueList& /*args*/) { NOT_BUILT(); }

}  // namespace QuvData
