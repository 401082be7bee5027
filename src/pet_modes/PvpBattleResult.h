/*
 * Declares two separate structs, neither derived from the other, each with a description.
 */
#pragma once

namespace QelPet {

struct PvpBattleResult {
  DESCRIBED(PvpBattleResult)
};

struct PvpPlayerRank {
  DESCRIBED(PvpPlayerRank)
};

}  // namespace QelPet
