#include "base_ui/BalefireOfWallManager.h"

namespace QuvUI {

DESCRIBE(BalefireOfWallManager, Component) {}

}  // namespace QuvUI
