/*
 * Registers three lookup interfaces with the reflection layer, none with fields.
 */
#include "game/player/IFindItemData.h"

DESCRIBE(IFindItemData) {}

DESCRIBE(IFindSmithData) {}

DESCRIBE(IFindHeroData) {}
