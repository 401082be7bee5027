#include "alliance/UnionBuyStar.h"

DESCRIBE(BuyStarData) {}

DESCRIBE(GetRandomPlayers, ZVSnsEvent) {}

DESCRIBE(StarPriceData) {}

DESCRIBE(UnionBuyStar, ZVSnsEvent) {}

DESCRIBE(UnionGetStarprice, ZVSnsEvent) {}
