#include "game/PlayerData.h"

DESCRIBE(PDNameData) {}

DESCRIBE(PlayerData, IFindItemData, IFindSmithData, IFindHeroData) {}

DESCRIBE(SingleRecord) {}
