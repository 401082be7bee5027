#include "ui/ZVMovable.h"

DESCRIBE_ENUM(DragSK) { MEMBERS(None, Drag, Drop, Released); }

namespace QuvUI {

DESCRIBE(ZVDropContainer, Component) {}

DESCRIBE(ZVMovable, ZVDropContainer) {}

}  // namespace QuvUI
