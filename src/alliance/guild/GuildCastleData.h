// The saved record of the alliance castle: its own troops, those that members have sent, and the
// room for both.
#pragma once

#include "game/buildings/BuildingData.h"

struct ArmyData;
struct PlayerCastleArmy;

struct GuildCastleData : BuildingData {
  std::vector<std::shared_ptr<ArmyData>> dungeonMilitaries;  // held for defence
  std::shared_ptr<PlayerCastleArmy> reinforcements;
  bool isComplete = true;                     // repaired
  int totalStorage = 0, mCurrentStorage = 0;  // in housing space
  int lastRequestTime = 0;                    // for troops, server time

  int currentStorage() const { return mCurrentStorage; }
  void currentStorage(int storage) { mCurrentStorage = storage; }
  DESCRIBED(GuildCastleData)
};
