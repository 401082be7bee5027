#include "ui/BackgroundClose.h"

DESCRIBE(BackgroundClose, Component) {}

DESCRIBE(DestroyOnDisable, Component) {}

namespace QuvUI {

DESCRIBE(ZVAutoHideUisHelper, Component) {}

}  // namespace QuvUI
