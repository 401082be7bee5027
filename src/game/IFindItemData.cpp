#include "game/IFindItemData.h"

DESCRIBE(IFindHeroData) {}

DESCRIBE(IFindItemData) {}

DESCRIBE(IFindSmithData) {}
