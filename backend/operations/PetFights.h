// What battles of pets have in common.
#pragma once

#include "backend/Operations.h"

// The pets of a player or of one of the computer's, with the line-up of "attack" or "defence". The
// championship has its own, "champion_attack" and "champion_defence": they begin as those of duels.
json petSide(Call& call, const std::string& id, const char* fightsWith);
void keepLineUp(Call& call, const char* fightsWith, const json& told);
void payDuelists(Call& call);                 // once a week: coins for the caller's rank
void breakOffRaid(Call& call, json& player);  // what it has brought comes by mail
