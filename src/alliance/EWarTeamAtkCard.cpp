#include "alliance/EWarTeamAtkCard.h"

namespace EWar {

DESCRIBE(EWarTeamAtkCard, ZVTools::ScrollItem) {}

}  // namespace EWar
