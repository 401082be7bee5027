#include "core/EnumExAttribute.h"

DESCRIBE(EnumExAttribute) {}

namespace VqJson {

DESCRIBE(EnumExAttribute) {}

}  // namespace VqJson
