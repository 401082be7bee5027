#include "alliance/EWarUIGetRewards.h"

namespace EWar {

DESCRIBE(EWarUIGetRewards, AFortune) {}

}  // namespace EWar
