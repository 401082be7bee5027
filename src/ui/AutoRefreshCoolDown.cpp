#include "ui/AutoRefreshCoolDown.h"

namespace QuvUI {

DESCRIBE(AutoRefreshCoolDown, Component) {}

}  // namespace QuvUI
