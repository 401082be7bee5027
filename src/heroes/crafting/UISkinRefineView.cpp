#include "heroes/crafting/UISkinRefineView.h"

namespace QuvUI {

DESCRIBE(UISkinRefineView, UISmithView) {}

}  // namespace QuvUI
