#include "core/patterns/ZVBindableProperty.h"

namespace ZVFramework {

DESCRIBE(ZVBoolProperty) {}

DESCRIBE(ZVByteProperty) {}

DESCRIBE(ZVIntProperty) {}

DESCRIBE(ZVStringProperty) {}

}  // namespace ZVFramework
