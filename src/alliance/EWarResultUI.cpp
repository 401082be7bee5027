#include "alliance/EWarResultUI.h"

namespace EWar {

DESCRIBE(EWarResultUI, Component) {}

DESCRIBE(EWarResultUI_UIResRef) {}

}  // namespace EWar
