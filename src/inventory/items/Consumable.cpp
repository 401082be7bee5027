/*
 * Describes the simple item classes, which list no fields of their own, and works out for a hero
 * soul how many are needed. A soul's table row gives the hero's id; with it the soul finds either
 * the player's hero or the row for making that hero. HasHint then compares the need with the
 * stack.
 */
#include "inventory/items/Consumable.h"

#include "config/units/HeroItemConfManager.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "heroes/data/HeroData.h"

namespace Inv {

DESCRIBE(Consumable, Item) {}

DESCRIBE(Alchemy, Consumable) {}

DESCRIBE(Energy, Consumable) {}

DESCRIBE(Horn, Consumable) {}

DESCRIBE(NoviceShield, Consumable) {}

DESCRIBE(ResShield, Consumable) {}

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

// The id is -1 when the row is missing or is no HeroSoulConf, and the other methods look up with
// it as it is.
int HeroSoul::RelativeHid() const {
  const auto row = std::dynamic_pointer_cast<Conf::HeroSoulConf>(ItCf());
  return row ? row->hero_id : -1;
}

int HeroSoul::CompoundNum() const {
  const auto row = Conf::HeroItemConfManager::Instance()->GetCompoundConf(
      static_cast<QELObjectID>(RelativeHid()));
  return row ? row->hero_soul_stack : -1;
}

std::shared_ptr<HeroData> HeroSoul::SoulHeroData() const {
  return player().GetHeroData(RelativeHid());
}

int HeroSoul::CurUpStarNum() const {
  const auto hero = SoulHeroData();
  return hero ? hero->GetUpStarNum(hero->star) : -1;
}

// The same lookup as CurUpStarNum, one star further: a hero with 3 stars is asked for star 4.
int HeroSoul::NextUpStarNum() const {
  const auto hero = SoulHeroData();
  return hero ? hero->GetUpStarNum(hero->star + 1) : -1;
}

// A hero that the player has needs souls for a star, a missing one needs them to be made. With 10
// needed, a stack of 10 is enough and 9 is not; the -1 of a failed lookup never gives a hint.
bool HeroSoul::HasHint() const {
  const int needed = SoulHeroData() ? CurUpStarNum() : CompoundNum();
  return needed >= 1 && stack >= needed;
}

DESCRIBE(UnrealItem, Item) {}

DESCRIBE(UnrealItemConf, ItemConfig) {}

const Type* UnrealItemConf::ItemType() const { return &typeOf<UnrealItem>(); }

}  // namespace Inv
