/*
 * Gives pet buffs one base, with a virtual destructor so deleting through it is correct.
 */
#pragma once

namespace QuvData {

struct BattleBuffData {
  virtual ~BattleBuffData() = default;
  DESCRIBED(BattleBuffData)
};

}  // namespace QuvData
