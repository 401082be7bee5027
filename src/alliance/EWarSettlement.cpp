#include "alliance/EWarSettlement.h"

namespace EWar {

DESCRIBE(EWarSettlement, EWarBaseState) {}

}  // namespace EWar
