#include "heroes/crafting/UISkinSacrificeView.h"

namespace QuvUI {

DESCRIBE(UISkinSacrificeView, Component) {}

}  // namespace QuvUI
