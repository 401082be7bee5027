// The ladder, on which players climb with their points.
#pragma once

#include "backend/Operations.h"

std::vector<json> ladderLevels(Call& call);  // read once for many players
// 0 below the first one. Who has reached a level keeps it down to its lower bound.
int ladderLevel(const std::vector<json>& levels, int points, int reached = 0);
int ladderOf(const std::vector<json>& levels, const json& player);
// The first hundred, and the caller himself: a window with more of them gets slow.
void keepShown(Call& call, std::vector<json>& ranked);
