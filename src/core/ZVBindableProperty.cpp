/*
 * Describes the property types, naming ZVBindableProperty as the base of the four typed ones.
 */
#include "core/ZVBindableProperty.h"

namespace ZVFramework {

DESCRIBE(ZVBindableProperty) {}

DESCRIBE(ZVBoolProperty, ZVBindableProperty) {}

DESCRIBE(ZVByteProperty, ZVBindableProperty) {}

DESCRIBE(ZVIntProperty, ZVBindableProperty) {}

DESCRIBE(ZVStringProperty, ZVBindableProperty) {}

}  // namespace ZVFramework
