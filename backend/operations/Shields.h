// How long a player cannot be attacked. The end is worked out here alone, as "shield_end_time" of
// his role: by what he buys, and by what he has lost. A game only tells that its player gives his
// shield up.
#pragma once

#include "backend/Operations.h"

void buyShield(Call& call, int item);                // nothing when it is no shield
void shield(Call& call, json& defender, int stars);  // for as long as they are worth
// What a game takes for the end counts when it has passed. Otherwise it is a minute or two early.
void endShield(json& player, std::int64_t told);
