#include "heroes/crafting/UISkinEnhanceView.h"

namespace QuvUI {

DESCRIBE(UISkinEnhanceView, UISmithView) {}

}  // namespace QuvUI
