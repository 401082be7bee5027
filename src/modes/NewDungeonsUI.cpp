#include "modes/NewDungeonsUI.h"

namespace QuvUI {

DESCRIBE(NewDungeonsUI, Component) {}

DESCRIBE(NewDungeonsUI::UIStageRef) {}

}  // namespace QuvUI
