#include "base_ui/training/SummaryTrainingUI.h"

namespace QuvUI {

DESCRIBE(SummaryTrainingUI, Component) {}

}  // namespace QuvUI
