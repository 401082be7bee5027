// The other kinds of items. Most add nothing: the class is what tells them apart.
#pragma once

#include "inventory/items/Item.h"
#include "inventory/items/ItemConfig.h"

struct HeroData;

namespace Inv {

struct Consumable : Item {
  DESCRIBED(Consumable)
};
struct Alchemy : Consumable {
  DESCRIBED(Alchemy)
};
struct Energy : Consumable {
  DESCRIBED(Energy)
};
struct Horn : Consumable {
  DESCRIBED(Horn)
};
struct NoviceShield : Consumable {
  DESCRIBED(NoviceShield)
};
struct ResShield : Consumable {
  DESCRIBED(ResShield)
};

struct BuildAccTime : Item {
  DESCRIBED(BuildAccTime)
};
struct Coin : Item {
  DESCRIBED(Coin)
};  // grouped by the type in its row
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
struct Recruit : Item {
  DESCRIBED(Recruit)
};
struct ResExchange : Item {
  DESCRIBED(ResExchange)
};
struct WallRuneAcc : Item {
  DESCRIBED(WallRuneAcc)
};

struct Cash : Item {
  Cash() { place = InTheWallet; }
  DESCRIBED(Cash)
};

// So many of them make a hero, or give one another star.
struct HeroSoul : Item {
  int RelativeHid() const;
  int CompoundNum() const;
  std::shared_ptr<HeroData> SoulHeroData() const;
  int CurUpStarNum() const;
  int NextUpStarNum() const;
  bool HasHint() const;  // there are enough
  DESCRIBED(HeroSoul)
};

struct UnrealItem : Item {
  DESCRIBED(UnrealItem)
};  // for show
struct UnrealItemConf : ItemConfig {
  const Type* ItemType() const override;
  DESCRIBED(UnrealItemConf)
};

}  // namespace Inv
