// Attacks on other players.
#pragma once

#include "backend/Operations.h"

// Opens the record of one. What the attacker is told: its id, and the points for the stars.
json beginBattle(Call& call, const std::string& opponent);

// All about a player or one of the computer's, with the base: what an attack begins with.
json opponentOf(Call& call, const std::string& id);
