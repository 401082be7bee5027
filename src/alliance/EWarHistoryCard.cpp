#include "alliance/EWarHistoryCard.h"

namespace EWar {

DESCRIBE(EWarHistoryCard, Component) {}

DESCRIBE(EWarRewardsInfo, Component) {}

}  // namespace EWar
