#include "ui/UICustomGrid.h"

namespace QuvUI {

DESCRIBE(UICustomGrid, Component) {}

DESCRIBE_ENUM(UICustomGrid::Arrangement) { MEMBERS(Horizontal, Vertical, Center); }

DESCRIBE_ENUM(UICustomGrid::GridType) { MEMBERS(); }

}  // namespace QuvUI
