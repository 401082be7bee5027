// How many buildings of a kind each level of the town centre allows.
#pragma once

#include "engine/store/DataAsset.h"
#include "game/buildings/BuildingData.h"

enum QELObjectID : int;

struct BuildingCountPreData {
  QELObjectID objectID = QELObjectID(0);
  int id = 0;
  Array<BuildingLimited> allowCounts;  // the first is for level 1

  int count() const;        // at the present level
  bool isMax() const;       // no level allows more
  int requirement() const;  // the level that allows more

 private:
  int levels() const { return static_cast<int>(allowCounts.size()); }
  int allowed(int level) const;
  DESCRIBED(BuildingCountPreData)
};

struct TownCenterLevelPreData : DataAsset {
  using Entry = std::shared_ptr<BuildingCountPreData>;
  Array<Entry> buildingCountPreData{11};

  Entry GetData(int objectID);  // a timed trap counts as its plain one
  const Dictionary<int, Entry>& CenterDict();

 private:
  Dictionary<int, Entry> mDict;  // made when it is first asked for
  DESCRIBED(TownCenterLevelPreData)
};
