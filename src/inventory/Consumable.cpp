/*
 * Registers the item kinds with their parents, so that most hang directly from Item and a few from
 * Consumable.
 */
#include "inventory/Consumable.h"

namespace Inv {

DESCRIBE(Consumable, Item) {}

DESCRIBE(Alchemy, Consumable) {}

DESCRIBE(Energy, Consumable) {}

DESCRIBE(Horn, Consumable) {}

DESCRIBE(NoviceShield, Consumable) {}

DESCRIBE(ResShield, Consumable) {}

// From here on the kinds name Item as their parent, so they are siblings of Consumable and not
// kinds of it.
DESCRIBE(BuildAccTime, Item) {}

DESCRIBE(Coin, Item) {}

DESCRIBE(Compound, Item) {}

DESCRIBE(Decomposition, Item) {}

DESCRIBE(DefenseItem, Item) {}

DESCRIBE(Empire, Item) {}

DESCRIBE(FightItem, Item) {}

DESCRIBE(Gift, Item) {}

DESCRIBE(HeroMedication, Item) {}

DESCRIBE(HeroParts, Item) {}

DESCRIBE(Recruit, Item) {}

DESCRIBE(ResExchange, Item) {}

DESCRIBE(WallRuneAcc, Item) {}

DESCRIBE(Cash, Item) {}

DESCRIBE(HeroSoul, Item) {}

int HeroSoul::RelativeHid() const { NOT_BUILT(); }

int HeroSoul::CompoundNum() const { NOT_BUILT(); }

std::shared_ptr<HeroData> HeroSoul::SoulHeroData() const { NOT_BUILT(); }

int HeroSoul::CurUpStarNum() const { NOT_BUILT(); }

int HeroSoul::NextUpStarNum() const { NOT_BUILT(); }

bool HeroSoul::HasHint() const { NOT_BUILT(); }

DESCRIBE(UnrealItem, Item) {}

// The parent here is ItemConfig, not Item: this is the config row, while UnrealItem is the item.
DESCRIBE(UnrealItemConf, ItemConfig) {}

// Returns a pointer to a const Type, so a caller can read the type description but not change it.
const Type* UnrealItemConf::ItemType() const { NOT_BUILT(); }

}  // namespace Inv
