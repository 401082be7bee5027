// The parsers that the record mapper needs from the start: scene objects and pet skills, whose
// class the data itself names, and bindable values, which travel as plain ones.
#pragma once

#include "core/json/JsonValue.h"

namespace VqJson {

class JsonTypesManager {
 public:
  static void InitCustomParsers();

  static Value DeserializeObjectData(const Type& type, const JsonValue& value);
  static Value DeserializeBindableProperty(const Type& type, const JsonValue& value);
  static JsonValue SerializeBindableProperty(const Value& value);
  static Value DeserializePetSkillData(const Type& type, const JsonValue& value);
  // The class that "skill_type" names; none when there is no such class.
  static const Type* SerialConfType(const Type& type, const JsonMap& map);
  DESCRIBED(JsonTypesManager)
};

}  // namespace VqJson
