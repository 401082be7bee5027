#include "base_ui/IntegratedTrainingUI.h"

namespace QuvUI {

DESCRIBE(IntegratedTrainingUI, Component) {}

}  // namespace QuvUI
