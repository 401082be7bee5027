/*
 * Declares the record of one championship position and, separately, the enum for battle results.
 */
#pragma once

namespace Championship {

enum class BattleResultSk : int {};

struct PlayerPosition {
  DESCRIBED(PlayerPosition)
};

}  // namespace Championship
