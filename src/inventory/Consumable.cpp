#include "inventory/Consumable.h"

namespace Inv {

DESCRIBE(Consumable, Item) {}

DESCRIBE(Alchemy, Consumable) {}

DESCRIBE(BuildAccTime, Item) {}

DESCRIBE(Cash, Item) {}

DESCRIBE(Coin, Item) {}

DESCRIBE(Compound, Item) {}

DESCRIBE(Decomposition, Item) {}

DESCRIBE(DefenseItem, Item) {}

DESCRIBE(Empire, Item) {}

DESCRIBE(Energy, Consumable) {}

DESCRIBE(FightItem, Item) {}

DESCRIBE(Gift, Item) {}

DESCRIBE(HeroMedication, Item) {}

DESCRIBE(HeroParts, Item) {}

DESCRIBE(HeroSoul, Item) {}

DESCRIBE(Horn, Consumable) {}

DESCRIBE(NoviceShield, Consumable) {}

DESCRIBE(Recruit, Item) {}

DESCRIBE(ResExchange, Item) {}

DESCRIBE(ResShield, Consumable) {}

DESCRIBE(UnrealItem, Item) {}

DESCRIBE(UnrealItemConf, ItemConfig) {}

DESCRIBE(WallRuneAcc, Item) {}

}  // namespace Inv
