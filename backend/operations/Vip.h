// The VIP level, which follows what a player has spent. cnf_client_vips says what it brings.
#pragma once

#include "backend/Operations.h"

enum class Privilege {
  Dungeons = 1,
  EmpireOfRaids = 2,
  Alchemy = 3,
  ChallengeCount = 4,
  GetIron = 5,
  ArenaCount = 604,
  PetRaid = 605
};

int vipLevel(Call& call);
// The player's VIP record, with all that the day and the level have brought.
json& vipOf(Call& call);
int vipLeft(Call& call, Privilege privilege);
json useVip(Call& call, Privilege privilege);  // refuses when nothing is left; gives what is
