#include "heroes/screens/HeroCategory.h"

namespace QuvUI {

DESCRIBE(HeroCategory) {}

}  // namespace QuvUI
