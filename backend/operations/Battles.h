// Attacks on other players.
#pragma once

#include "backend/Operations.h"

// Opens the record of one. What the attacker is told: its id, and the points for the stars.
json beginBattle(Call& call, const std::string& opponent);
