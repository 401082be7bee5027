#include "base_ui/ProcessTrainSoldierCard.h"

namespace QuvUI {

DESCRIBE(ProcessTrainSoldierCard, Component) {}

}  // namespace QuvUI
