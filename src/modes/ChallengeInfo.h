/*
 * Declares a plain described type that has no base class.
 */
#pragma once

struct ChallengeInfo {
  DESCRIBED(ChallengeInfo)
};
