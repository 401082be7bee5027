// The saved records of buildings that train troops or spells.
#pragma once

#include "game/buildings/BuildingData.h"

struct ArmyData;

struct BarracksData : BuildingData {
  int trainStartTime = 0;  // server time at which the first of the queue began
  std::vector<std::shared_ptr<ArmyData>> trainList;  // the queue
  bool buffered = false;                             // the first is ready and waits for room

  using BuildingData::BuildingData;
  DESCRIBED(BarracksData)
};

struct AlchemyData : BuildingData {
  int trainStartTime = 0;
  std::vector<std::shared_ptr<ArmyData>> trainList;
  bool buffered = false;
  std::vector<std::shared_ptr<ArmyData>> alchemyList;  // finished spells

  using BuildingData::BuildingData;
  DESCRIBED(AlchemyData)
};
