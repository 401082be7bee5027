/*
 * Gives each kind of bag item a C++ type of its own, so that code can tell kinds apart by type
 * alone. Alchemy, Energy, Horn, NoviceShield and ResShield derive from Consumable, which makes a
 * test against Consumable match them too, while the other items derive straight from Item.
 * UnrealItemConf is a config and not an item.
 */
#pragma once

#include "inventory/Item.h"
#include "inventory/ItemConfig.h"

namespace Inv {

// Five kinds below build on this type, so a change here reaches Alchemy, Energy, Horn,
// NoviceShield and ResShield as well.
struct Consumable : Item {
  DESCRIBED(Consumable)
};

struct Alchemy : Consumable {
  DESCRIBED(Alchemy)
};

struct BuildAccTime : Item {
  DESCRIBED(BuildAccTime)
};

struct Cash : Item {
  DESCRIBED(Cash)
};

struct Coin : Item {
  DESCRIBED(Coin)
};

struct Compound : Item {
  DESCRIBED(Compound)
};

struct Decomposition : Item {
  DESCRIBED(Decomposition)
};

struct DefenseItem : Item {
  DESCRIBED(DefenseItem)
};

struct Empire : Item {
  DESCRIBED(Empire)
};

struct Energy : Consumable {
  DESCRIBED(Energy)
};

struct FightItem : Item {
  DESCRIBED(FightItem)
};

struct Gift : Item {
  DESCRIBED(Gift)
};

struct HeroMedication : Item {
  DESCRIBED(HeroMedication)
};

struct HeroParts : Item {
  DESCRIBED(HeroParts)
};

struct HeroSoul : Item {
  DESCRIBED(HeroSoul)
};

struct Horn : Consumable {
  DESCRIBED(Horn)
};

struct NoviceShield : Consumable {
  DESCRIBED(NoviceShield)
};

struct Recruit : Item {
  DESCRIBED(Recruit)
};

struct ResExchange : Item {
  DESCRIBED(ResExchange)
};

struct ResShield : Consumable {
  DESCRIBED(ResShield)
};

struct UnrealItem : Item {
  DESCRIBED(UnrealItem)
};

// Derives from ItemConfig, so unlike UnrealItem it can't be passed where an Item is expected.
struct UnrealItemConf : ItemConfig {
  DESCRIBED(UnrealItemConf)
};

struct WallRuneAcc : Item {
  DESCRIBED(WallRuneAcc)
};

}  // namespace Inv
