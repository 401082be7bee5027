#include "heroes/screens/UISkinEquipView.h"

namespace QuvUI {

DESCRIBE(UISkinEquipView, ZVMovableItemView) {}

}  // namespace QuvUI
