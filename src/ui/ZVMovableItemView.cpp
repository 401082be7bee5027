#include "ui/ZVMovableItemView.h"

namespace QuvUI {

DESCRIBE(ZVMovableItemView, ZVItemView) {}

}  // namespace QuvUI
