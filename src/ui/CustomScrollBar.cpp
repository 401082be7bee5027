#include "ui/CustomScrollBar.h"

namespace QuvUI {

DESCRIBE(CustomScrollBar, Component) {}

}  // namespace QuvUI
