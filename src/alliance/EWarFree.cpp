#include "alliance/EWarFree.h"

namespace EWar {

DESCRIBE(EWarFree, Component) {}

}  // namespace EWar
