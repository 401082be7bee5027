// The ladder, on which players climb with their points.
#pragma once

#include "backend/Operations.h"

// 0 below the first one. Who has reached a level keeps it down to its lower bound.
int ladderLevel(Call& call, int points, int reached = 0);
int ladderOf(Call& call, const json& player);
