#include "alliance/CustomMapUIController.h"

namespace EWar {

DESCRIBE(CustomMapUIController, Component) {}

}  // namespace EWar
