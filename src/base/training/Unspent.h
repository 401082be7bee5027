// Training and research wait while their building is upgraded: what they wait for is added to their
// time when the upgrade begins. Whoever ends it early takes back what is left of it.
#pragma once

#include "game/AtHand.h"
#include "game/buildings/BuildingData.h"

inline int unspent(const BuildingData& upgraded) {  // seconds
  return std::max(upgraded.updateEndTime - serverNow(), 0);
}
