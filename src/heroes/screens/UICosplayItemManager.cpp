#include "heroes/screens/UICosplayItemManager.h"

namespace QuvUI {

DESCRIBE(UICosplayItemManager, Component) {}

}  // namespace QuvUI
