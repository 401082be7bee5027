/*
 * Lists the fields of natural objects and finds one by id. The first lookup gathers the separately
 * named entries into a dictionary, and later ones read only that.
 */
#include "unmade/config/NaturalPredefinedData.h"

DESCRIBE(NaturalBasePredefinedData) {
  FIELDS(id, name, uiYOffset, buildingWidth, buildingHeight, colliderWidth, colliderHeight,
         clearResource, clearTimeHour, clearTimeMinute, clearTimeSecond, clearCost, lootResource1,
         lootCount1, lootResource2, lootCount2);
}

DESCRIBE(RespawnData) { FIELDS(objectID, probability); }

DESCRIBE(NaturalRespawnProbData) { FIELDS(levelMax, respawnData); }

DESCRIBE(NaturalPredefinedData, DataAsset) {
  FIELDS(countMax, respawnSeconds, lootRes1Prob, copperMineSmall, copperMineBig, silverMineSmall,
         silverMineBig, goldMineSmall, goldMineBig, bush1, bush2, appleTree, orangeTree, peachTree,
         goldAppleTree, respawnProbability);
}

std::shared_ptr<NaturalBasePredefinedData> NaturalPredefinedData::GetData(int objectID) {
  // Once filled, the dictionary isn't rebuilt, so ids or entries changed after the first lookup go
  // unnoticed. If no entry is set it stays empty and each lookup tries again.
  if (mDict.empty()) {
    for (const auto& one :
         {copperMineSmall, copperMineBig, silverMineSmall, silverMineBig, goldMineSmall,
          goldMineBig, bush1, bush2, appleTree, orangeTree, peachTree, goldAppleTree}) {
      // Entries may be null and are left out. If two share an id, the later one in the list wins.
      if (one) mDict[one->id] = one;
    }
  }
  return mDict.get(objectID);
}
