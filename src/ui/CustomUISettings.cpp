#include "ui/CustomUISettings.h"

namespace QuvUI {

DESCRIBE(CustomUISettings, Component) {}

DESCRIBE(NewCustomUISettings, Component) {}

}  // namespace QuvUI
