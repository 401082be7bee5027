#include "core/RuntimeJSON.h"

namespace VqJson {

DESCRIBE(RuntimeJSON) {}

}  // namespace VqJson
