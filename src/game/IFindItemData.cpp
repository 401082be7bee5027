/*
 * Describes three interfaces, which have neither a parent nor fields.
 */
#include "game/IFindItemData.h"

DESCRIBE(IFindItemData) {}

DESCRIBE(IFindSmithData) {}

DESCRIBE(IFindHeroData) {}
