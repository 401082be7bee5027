#include "core/JsonDataReflector.h"

namespace VqJson {

DESCRIBE(JsonDataReflector) {}

DESCRIBE(JsonDataReflector::CustomParser) {}

}  // namespace VqJson
