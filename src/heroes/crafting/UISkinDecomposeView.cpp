#include "heroes/crafting/UISkinDecomposeView.h"

namespace QuvUI {

DESCRIBE(UISkinDecomposeView, UISmithView) {}

}  // namespace QuvUI
