#include "heroes/screens/UISkinBagView.h"

namespace QuvUI {

DESCRIBE(UISkinBagView, Component) {}

}  // namespace QuvUI
