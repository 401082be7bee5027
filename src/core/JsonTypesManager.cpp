#include "core/JsonTypesManager.h"

namespace VqJson {

DESCRIBE(JsonTypesManager) {}

}  // namespace VqJson
