// Built-in values of the trees, bushes and mines on a base; the game goes by the table.
#pragma once

#include "engine/store/DataAsset.h"
#include "game/objects/QELObjectID.h"
#include "game/player/Resource.h"

// Clearing costs one resource and can bring two kinds of loot, each with its own count.
struct NaturalBasePredefinedData {
  QELObjectID id = ID_None;
  std::string name;
  float uiYOffset = 0;
  int buildingWidth = 0, buildingHeight = 0;
  int colliderWidth = 0, colliderHeight = 0;
  Resource clearResource = RESOURCE_Gold;
  int clearTimeHour = 0, clearTimeMinute = 0, clearTimeSecond = 0;
  int clearCost = 0;
  Resource lootResource1 = RESOURCE_Gold;
  int lootCount1 = 0;
  Resource lootResource2 = RESOURCE_Gold;
  int lootCount2 = 0;
  DESCRIBED(NaturalBasePredefinedData)
};

struct RespawnData {
  QELObjectID objectID = ID_None;
  float probability = 0;
  DESCRIBED(RespawnData)
};

struct NaturalRespawnProbData {
  // Matches the twelve named entries of NaturalPredefinedData, so a new kind of natural object
  // means raising this as well.
  static constexpr int NATURAL_COUNT = 12;

  int levelMax = 0;
  Array<RespawnData> respawnData = Array<RespawnData>(NATURAL_COUNT);
  DESCRIBED(NaturalRespawnProbData)
};

// The data starts with a limit of 40 and an interval of 10 seconds, unlike most values here, which
// start at zero.
struct NaturalPredefinedData : DataAsset {
  int countMax = 40;
  int respawnSeconds = 10;
  float lootRes1Prob = 0;
  // Shared pointers, which stay null until the data sets them; code that reads them directly has
  // to check, as GetData does.
  std::shared_ptr<NaturalBasePredefinedData> copperMineSmall, copperMineBig, silverMineSmall,
      silverMineBig, goldMineSmall, goldMineBig, bush1, bush2, appleTree, orangeTree, peachTree,
      goldAppleTree;
  Array<NaturalRespawnProbData> respawnProbability = Array<NaturalRespawnProbData>(5);

  // Not const, because the first call fills the dictionary.
  std::shared_ptr<NaturalBasePredefinedData> GetData(int objectID);

 private:
  // Left out of the described fields, since it is derived from the entries above.
  Dictionary<int, std::shared_ptr<NaturalBasePredefinedData>> mDict;  // made at the first lookup
  DESCRIBED(NaturalPredefinedData)
};
