/*
 * Declares JsonTypesManager in VqJson, the same namespace as JsonDataReflector.
 */
#pragma once

namespace VqJson {

struct JsonTypesManager {
  DESCRIBED(JsonTypesManager)
};

}  // namespace VqJson
