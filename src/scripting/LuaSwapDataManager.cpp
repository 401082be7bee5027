#include "scripting/LuaSwapDataManager.h"

namespace QuvData {

DESCRIBE(LuaSwapDataManager) {
  FUNCTIONS(Instance, GetData, SetData, RemoveData, ClearData);
  FUNCTION(GetCustomData, Value(const std::string&, const Type&));
  FUNCTION(NewCObject, Value(const std::string&));
  FUNCTION(NewCObject, Value(const Type&));
}

std::optional<std::string> LuaSwapDataManager::GetData(const std::string& /*key*/) const {
  NOT_BUILT();
}

Value LuaSwapDataManager::GetCustomData(const std::string& /*key*/, const Type& /*type*/) {
  NOT_BUILT();
}

Value LuaSwapDataManager::NewCObject(const std::string& /*typeName*/) { NOT_BUILT(); }

Value LuaSwapDataManager::NewCObject(const Type& /*type*/) { NOT_BUILT(); }

bool LuaSwapDataManager::GetCustomData(const std::string& /*key*/, const ValueType& /*type*/,
                                       void* /*made*/) {
  NOT_BUILT();
}

}  // namespace QuvData
