// The VIP level, which follows what a player has spent. cnf_client_vips says what it brings.
#pragma once

#include "backend/Operations.h"

// As the game numbers them.
enum class Privilege {
  None = 0,
  Dungeons = 1,
  EmpireOfRaids = 2,
  Alchemy = 3,
  ChallengeCount = 4,
  GetIron = 5,
  ArenaCount = 604,
  PetRaid = 605,
  Blessings = -1  // the game asks a table of their own
};

int vipLevel(Call& call, const json& player);
int vipAllows(Call& call, const json& player, Privilege privilege);  // in a day
// The player's VIP record as the game has it. Sends the gifts of the day and the level.
json vipOf(Call& call);
