/*
 * Stores JSON text by key and turns it into objects only when asked, so each read decodes the text
 * anew and gives a separate object. Both forms of GetCustomData go through Decoded, which answers
 * a missing key and broken JSON alike with an empty value. NewCObject gives scripts new records of
 * the game's own classes.
 */
#include "scripting/LuaSwapDataManager.h"

#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"

using VqJson::JsonDataReflector;

namespace QuvData {

DESCRIBE(LuaSwapDataManager, Object) {
  FUNCTIONS(Instance, GetData, SetData, RemoveData, ClearData);
  FUNCTION(GetCustomData, Value(const std::string&, const Type&));
  FUNCTION(NewCObject, Value(const std::string&));
  FUNCTION(NewCObject, Value(const Type&));
}

std::optional<std::string> LuaSwapDataManager::GetData(const std::string& key) const {
  const std::string* const text = mDictData.find(key);
  return text ? std::optional(*text) : std::nullopt;
}

JsonValue LuaSwapDataManager::Decoded(const std::string& key) const {
  const std::optional<std::string> text = GetData(key);
  try {
    return text ? VqJson::RuntimeJSON::jsonDecode(*text) : JsonValue();
  } catch (const std::exception& error) {
    Log::error("the swap data {} cannot be read: {}", key, error.what());
    return {};
  }
}

Value LuaSwapDataManager::GetCustomData(const std::string& key, const Type& type) {
  const JsonValue data = Decoded(key);
  return data.map() ? JsonDataReflector::Instance()->getObjectFromJsonData(type, data) : Value();
}

bool LuaSwapDataManager::GetCustomData(const std::string& key, const ValueType& type, void* made) {
  const JsonValue data = Decoded(key);
  JsonDataReflector& mapper = *JsonDataReflector::Instance();
  // A record needs a map and other types need a list: for std::vector<int>, [1, 2] is taken and
  // {"a": 1} returns false. The object at made belongs to the caller and is filled in place.
  if (type.kind == Kind::Record)
    return data.map() && mapper.getObjectFromJsonData(*type.described(), data).to(type, made);
  if (!data.list()) return false;
  type.kind == Kind::Array ? mapper.getArrayObjectFromArray(type, data, made)
                           : mapper.getGenericObjectFromArray(type, data, made);
  return true;
}

Value LuaSwapDataManager::NewCObject(const std::string& typeName) {
  const Type* type = Type::find(typeName);
  // The short name is tried only when no type has the full one.
  if (!type) type = Type::findShort(typeName);
  return type ? NewCObject(*type) : Value();
}

// Records only: nodes, components and managers are made by the game.
Value LuaSwapDataManager::NewCObject(const Type& type) {
  const std::shared_ptr<void> made = type.is(typeOf<Object>()) ? nullptr : type.make();
  // The instance carries the shared owner beside the raw pointer, so the record stays alive with
  // the value.
  return made ? Value(Value::Instance{&type, made.get(), {}, made}) : Value();
}

}  // namespace QuvData
