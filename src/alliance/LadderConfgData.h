/*
 * Declares the ladder table, its row type and the player's ladder state.
 */
#pragma once

struct LadderConfgData {
  DESCRIBED(LadderConfgData)
};

struct LadderConfig {
  DESCRIBED(LadderConfig)
};

struct UpwardsStateData {
  DESCRIBED(UpwardsStateData)
};
