#include "ui/UICenterGrid.h"

namespace QuvUI {

DESCRIBE(UIGridHelper, Component) {}

}  // namespace QuvUI

DESCRIBE(UICenterGrid, Component) {}

DESCRIBE_ENUM(UICenterGrid::Arrangement) { MEMBERS(Horizontal, Vertical, Center); }
