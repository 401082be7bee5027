#include "ui/ZVCustomTextCard.h"

namespace ZVTools {

DESCRIBE(CustomTextData) {}

DESCRIBE(ZVCustomTextCard, ScrollItem) {}

}  // namespace ZVTools
