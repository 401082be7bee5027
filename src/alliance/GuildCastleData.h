/*
 * Declares the guild castle's data as a kind of BuildingData.
 */
#pragma once

#include "game/BuildingData.h"

struct GuildCastleData : BuildingData {
  DESCRIBED(GuildCastleData)
};
