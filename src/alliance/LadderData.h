/*
 * Declares the ladder records; LadderRankData can be deleted through a base pointer.
 */
#pragma once

struct LadderData {
  DESCRIBED(LadderData)
};

struct LadderRankData {
  virtual ~LadderRankData() = default;
  DESCRIBED(LadderRankData)
};
