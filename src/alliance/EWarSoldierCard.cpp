#include "alliance/EWarSoldierCard.h"

namespace EWar {

DESCRIBE(EWarSoldierCard, Component) {}

}  // namespace EWar
