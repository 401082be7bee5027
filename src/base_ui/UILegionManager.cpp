#include "base_ui/UILegionManager.h"

namespace QuvUI {

DESCRIBE(UILegionManager, Component) {}

}  // namespace QuvUI
