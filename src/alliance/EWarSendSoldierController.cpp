#include "alliance/EWarSendSoldierController.h"

namespace EWar {

DESCRIBE(EWarSendSoldierController, Component) {}

}  // namespace EWar
