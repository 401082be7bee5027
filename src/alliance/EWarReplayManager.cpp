#include "alliance/EWarReplayManager.h"

namespace EWar {

DESCRIBE(EWarReplayManager) {}

}  // namespace EWar
