#include "heroes/crafting/UISkinIntegrateView.h"

namespace QuvUI {

DESCRIBE(UISkinIntegrateView, UISmithView) {}

}  // namespace QuvUI
