#include "alliance/EWarShowMaps.h"

namespace EWar {

DESCRIBE(EWarShowMaps, Component) {}

}  // namespace EWar
