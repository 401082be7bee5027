#include "ui/ToggleGameobjects.h"

namespace QuvUI {

DESCRIBE(ToggleGameobjects, Component) {}

}  // namespace QuvUI
