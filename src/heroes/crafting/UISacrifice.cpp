#include "heroes/crafting/UISacrifice.h"

namespace QuvUI {

DESCRIBE(UISacrifice, Component) {}

DESCRIBE(UISacrifice_UIExpRef) {}

}  // namespace QuvUI
