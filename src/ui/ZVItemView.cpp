#include "ui/ZVItemView.h"

DESCRIBE_ENUM(eOperationSk) { MEMBERS(); }

DESCRIBE(ICellDropEvent) {}

DESCRIBE(IItemClickEvent) {}

DESCRIBE(IItemSwapEvent) {}

namespace QuvUI {

DESCRIBE(ZVItemView, Component) {}

}  // namespace QuvUI
