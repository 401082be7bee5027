#include "alliance/EWarDataManager.h"

namespace EWar {

DESCRIBE(EWarDataManager) {}

}  // namespace EWar
