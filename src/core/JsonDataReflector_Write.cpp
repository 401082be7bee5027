/*
 * Defines the writing half of JsonDataReflector, from objects to JSON, and the functions that
 * combine properties of two records.
 */
#include "core/JsonDataReflector.h"

namespace VqJson {

JsonValue JsonDataReflector::getJsonDataFromObject(const AnyRecord& /*object*/) { NOT_BUILT(); }

JsonList JsonDataReflector::getArrayFromGenericObject(const ValueType& /*type*/,
                                                      const void* /*collection*/) {
  NOT_BUILT();
}

JsonValue JsonDataReflector::JsonCustomParser2Data(const Value& /*value*/) { NOT_BUILT(); }

// The vector holds bare pointers to the types and does not own them.
void JsonDataReflector::CopyCustomTypeFieldsToHashtable(
    const AnyRecord& /*object*/, JsonMap& /*map*/, const std::vector<const ValueType*>& /*types*/) {
  NOT_BUILT();
}

// This and the three functions after it take the source first and the target second. Both have the
// same type, so swapped arguments still compile.
void JsonDataReflector::CopySamePropertyValue(const AnyRecord& /*source*/,
                                              const AnyRecord& /*target*/) {
  NOT_BUILT();
}

void JsonDataReflector::PlusSamePropertyValue(const AnyRecord& /*source*/,
                                              const AnyRecord& /*target*/) {
  NOT_BUILT();
}

void JsonDataReflector::SubSamePropertyValue(const AnyRecord& /*source*/,
                                             const AnyRecord& /*target*/) {
  NOT_BUILT();
}

// The only one of the four with a further factor, extraRatio.
void JsonDataReflector::MultiSamePropertyValue(const AnyRecord& /*source*/,
                                               const AnyRecord& /*target*/, float /*extraRatio*/) {
  NOT_BUILT();
}

}  // namespace VqJson
