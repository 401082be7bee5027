// The saved record of a builder's hut.
#pragma once

#include "game/buildings/BuildingData.h"

struct HutData : BuildingData {
  int upgradeBuildingID = 0;  // the building that its builder works on; 0 for none

  using BuildingData::BuildingData;
  bool IsWrong() const { return mIsWrong; }  // another hut had the same building
  void IsWrong(bool wrong) { mIsWrong = wrong; }

 private:
  bool mIsWrong = false;
  DESCRIBED(HutData)
};
