#include "heroes/crafting/UISkinCompoundView.h"

namespace QuvUI {

DESCRIBE(UISkinCompoundView, UISmithView) {}

}  // namespace QuvUI
