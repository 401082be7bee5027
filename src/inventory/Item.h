/*
 * Sets up the base types of the bag, Item and ISacrifice, both polymorphic, with the enum and the
 * benefit type that Item offers under the short names CType and Benefit.
 */
#pragma once

namespace Inv {

enum class Item_CType : int;
// Naming the struct is enough for the alias in Item; code that needs its size or fields must come
// after the definition below.
struct Item_Benefit;

enum class Item_CType : int { None = 0, Moved = 1, Placed = 2 };

struct ISacrifice {
  virtual ~ISacrifice() = default;
  DESCRIBED(ISacrifice)
};

struct Item {
  using CType = Item_CType;
  using Benefit = Item_Benefit;
  // Virtual so that a derived item, such as an Equipment, can be destroyed through an Item
  // pointer, and so that dynamic_cast works on items.
  virtual ~Item() = default;
  DESCRIBED(Item)
};

struct Item_Benefit {
  DESCRIBED(Item_Benefit)
};

}  // namespace Inv
