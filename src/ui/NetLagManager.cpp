#include "ui/NetLagManager.h"

namespace QuvUI {

DESCRIBE(NetLagManager, Component) {}

}  // namespace QuvUI
