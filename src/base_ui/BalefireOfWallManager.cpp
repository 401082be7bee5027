/*
 * Describes a component with three tunable parts for the torches on walls. RunDiagonal is the one
 * method that returns a Routine, which is why the routine header is included here.
 */
#include "base_ui/BalefireOfWallManager.h"

#include "engine/time/Routine.h"

namespace QuvUI {

DESCRIBE(BalefireOfWallManager, Component) { PARTS(duration, lastScale, torchDuration); }

void BalefireOfWallManager::RunBalefires(int /*requiredLv*/, float /*dt*/, float /*scale*/) {
  NOT_BUILT();
}

void BalefireOfWallManager::SetWalls(int /*requiredLv*/) { NOT_BUILT(); }

void BalefireOfWallManager::ShowWallTorches(float /*duration*/) { NOT_BUILT(); }

Routine BalefireOfWallManager::RunDiagonal(int /*turn*/, float /*delay*/, float /*lastScale*/) {
  NOT_BUILT();
}

}  // namespace QuvUI
