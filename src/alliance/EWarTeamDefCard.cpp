#include "alliance/EWarTeamDefCard.h"

namespace EWar {

DESCRIBE(EWarTeamDefCard, ZVTools::ScrollItem) {}

}  // namespace EWar
