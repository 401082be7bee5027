/*
 * Defines conversions between JSON and particular kinds of values, and InitCustomParsers to set up
 * parsers.
 */
#include "core/JsonTypesManager.h"

namespace VqJson {

DESCRIBE(JsonTypesManager) {}

void JsonTypesManager::InitCustomParsers() { NOT_BUILT(); }

// The three Deserialize functions share this signature, a Type and a JsonValue in and a Value out,
// so they are interchangeable as callbacks.
Value JsonTypesManager::DeserializeObjectData(const Type& /*type*/, const JsonValue& /*value*/) {
  NOT_BUILT();
}

Value JsonTypesManager::DeserializeBindableProperty(const Type& /*type*/,
                                                    const JsonValue& /*value*/) {
  NOT_BUILT();
}

JsonValue JsonTypesManager::SerializeBindableProperty(const Value& /*value*/) { NOT_BUILT(); }

Value JsonTypesManager::DeserializePetSkillData(const Type& /*type*/, const JsonValue& /*value*/) {
  NOT_BUILT();
}

const Type* JsonTypesManager::SerialConfType(const Type& /*type*/, const JsonMap& /*map*/) {
  NOT_BUILT();
}

}  // namespace VqJson
