// The ladder, on which players climb with their points.
#pragma once

#include "backend/Operations.h"

int ladderLevel(Call& call, int points);  // 0 below the first one
