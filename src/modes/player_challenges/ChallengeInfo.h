// How often the player has challenged others of the leaderboard, and bought further challenges.
#pragma once

struct ChallengeInfo {
  int pvpCount = 0, buyCount = 0;
  DESCRIBED(ChallengeInfo)
};
