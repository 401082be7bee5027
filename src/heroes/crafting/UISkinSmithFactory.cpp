#include "heroes/crafting/UISkinSmithFactory.h"

namespace QuvUI {

DESCRIBE(UISkinSmithFactory, Component) {}

}  // namespace QuvUI
