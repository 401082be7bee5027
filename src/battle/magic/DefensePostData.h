/*
 * Declares DefensePostData as a kind of BuildingData with a type description.
 */
#pragma once

#include "game/BuildingData.h"

struct DefensePostData : BuildingData {
  DESCRIBED(DefensePostData)
};
