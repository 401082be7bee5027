#include "alliance/EWarFlagRewardCard.h"

namespace EWar {

DESCRIBE(EWarFlagRewardCard, Component) {}

}  // namespace EWar
