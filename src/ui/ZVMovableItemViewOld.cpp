#include "ui/ZVMovableItemViewOld.h"

namespace QuvUI {

DESCRIBE(ZVMovableItemViewOld, Component) {}

}  // namespace QuvUI
