/*
 * Defines the reading half of JsonDataReflector, which goes from JSON to typed objects, along with
 * its custom parsers and exception listeners.
 */
#include "core/JsonDataReflector.h"

namespace VqJson {

DESCRIBE(JsonDataReflector) {}

Value JsonDataReflector::getObjectFromJsonData(const Type& /*type*/, const JsonValue& /*value*/) {
  NOT_BUILT();
}

// The target is untyped, so the compiler cannot catch an array that does not match arrayType.
void JsonDataReflector::getArrayObjectFromArray(const ValueType& /*arrayType*/,
                                                const JsonValue& /*list*/, void* /*array*/) {
  NOT_BUILT();
}

void JsonDataReflector::getGenericObjectFromArray(const ValueType& /*listType*/,
                                                  const JsonValue& /*list*/, void* /*filled*/) {
  NOT_BUILT();
}

void JsonDataReflector::CopySameFieldsFromHastable(const AnyRecord& /*target*/,
                                                   const JsonMap& /*map*/) {
  NOT_BUILT();
}

// A type is registered with both directions at once, so a parser cannot be given without a
// serializer argument.
void JsonDataReflector::RegisterCustomParser(const Type& /*type*/,
                                             const CustomDeserialize& /*parser*/,
                                             const CustomSerialize& /*serializer*/) {
  NOT_BUILT();
}

bool JsonDataReflector::UnregisterCustomParser(const Type& /*type*/) { NOT_BUILT(); }

// Returns a pointer to const, so callers can use a registered parser but not change it through
// this.
const JsonDataReflector::CustomParser* JsonDataReflector::GetCustomParser(
    const Type& /*type*/) const {
  NOT_BUILT();
}

void JsonDataReflector::AddExceptionListener(const ExceptionListener& /*listener*/) { NOT_BUILT(); }

// Unlike adding, removing returns a bool.
bool JsonDataReflector::RemoveExceptionListener(const ExceptionListener& /*listener*/) {
  NOT_BUILT();
}

std::string JsonDataReflector::getServerName(const Field& /*field*/, bool /*upload*/) {
  NOT_BUILT();
}

void JsonDataReflector::DispatchException(const std::string& /*message*/,
                                          const std::string& /*stack*/) {
  NOT_BUILT();
}

}  // namespace VqJson
