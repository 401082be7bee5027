#include "base_ui/UIBuildCardManager.h"

namespace QuvUI {

DESCRIBE(UIBuildCardManager, Component) {}

}  // namespace QuvUI
