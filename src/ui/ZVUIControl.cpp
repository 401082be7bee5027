#include "ui/ZVUIControl.h"

namespace QuvUI {

DESCRIBE(ZVUIControl, Component) {}

DESCRIBE(ZVUIControl::UITabRef) {}

DESCRIBE(ZVUIControlHelper, Component) {}

}  // namespace QuvUI
