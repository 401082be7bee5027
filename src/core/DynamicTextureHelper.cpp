#include "core/DynamicTextureHelper.h"

namespace ZVTools {

DESCRIBE(DynamicTextureHelper, Component) {}

}  // namespace ZVTools
