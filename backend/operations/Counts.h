// What can be done only so often in a day. Counts.cpp has a table of all these numbers: whose each
// one is, how high it may rise, and how long one waits in between. They begin anew at midnight
// (UTC); no operation reckons with days by itself.
#pragma once

#include "backend/Operations.h"

enum class Count {
  HelpRequests,  // for each building
  RewardedTroops,
  AllianceChallenges,
  BoughtChallenges,
  WorldHorns,
  CallsForMembers,
  CallsForAlliances,
  PlayerChallenges,
  LostChallenges,
  Blessings,
  HeroBattles,
  BoughtHeroBattles,
  DuelPrizes,
  Raids,
  ArchHonor,
  AchievementGems,
  DailyGift,
  FreePetDraws,
  PetSweeps,
  StageSweeps,
  ChallengeSweeps,
  HeroRecoveries,
  VipIron,
  VipGifts  // for each level
};

// Of a player, or of the alliance that he is in. `of` tells apart what is counted one by one.
int made(Call& call, const json& player, Count what, const std::string& of = "");
int left(Call& call, const json& player, Count what, const std::string& of = "");
std::int64_t lastTime(Call& call, const json& player, Count what, const std::string& of = "");
std::int64_t nextTime(Call& call, const json& player, Count what, const std::string& of = "");
// One more; refuses when none is left, or when it is too early.
void countOne(Call& call, json& player, Count what, const std::string& of = "");
void giveBack(Call& call, json& player, Count what);  // what came to nothing

// Weeks begin in the night to Monday.
int thisWeek();
std::int64_t beginOfWeek(int week);
