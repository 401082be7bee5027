// The player's heroes, by their numbers.
#pragma once

#include "backend/Operations.h"

int heroNamed(const std::string& member);  // as tables call it: "HID_Athena"
bool hasHero(Call& call, int id);
json& heroOf(Call& call, int id);  // refuses when the player has none
json addHero(Call& call, int id);  // a new one; gives it
// Those of which there are now enough for another star. Each is told of once.
json newlyUsableSouls(Call& call);
