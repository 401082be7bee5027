#include "heroes/screens/UISkinBagViewOld.h"

namespace QuvUI {

DESCRIBE(UISkinBagViewOld, ZVBagView) {}

}  // namespace QuvUI
