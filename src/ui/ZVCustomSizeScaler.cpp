#include "ui/ZVCustomSizeScaler.h"

namespace ZVTools {

DESCRIBE(ZVCustomSizeScaler, Component) {}

DESCRIBE_ENUM(ZVCustomSizeScaler::ScaleMode) { MEMBERS(); }

}  // namespace ZVTools
