#include "base_ui/UIBuildCard.h"

namespace QuvUI {

DESCRIBE(UIBuildCard, Component) {}

}  // namespace QuvUI
