#include "alliance/EWarBlockHouse.h"

namespace EWar {

DESCRIBE(EWarBlockHouse, Component) {}

}  // namespace EWar
