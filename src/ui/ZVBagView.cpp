#include "ui/ZVBagView.h"

namespace QuvUI {

DESCRIBE(ZVBagView, Component) {}

}  // namespace QuvUI
