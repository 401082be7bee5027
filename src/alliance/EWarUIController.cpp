#include "alliance/EWarUIController.h"

namespace EWar {

DESCRIBE(EWarUIController, Component) {}

}  // namespace EWar
