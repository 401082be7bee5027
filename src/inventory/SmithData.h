/*
 * Declares the three smithing records as plain structs with no common base.
 */
#pragma once

namespace Inv {

struct BattleSmithData {
  DESCRIBED(BattleSmithData)
};

struct SmithData {
  DESCRIBED(SmithData)
};

struct SmithLevel {
  DESCRIBED(SmithLevel)
};

}  // namespace Inv
