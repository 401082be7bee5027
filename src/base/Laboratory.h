/*
 * Declares a building class and its BuildingData-based record.
 */
#pragma once

#include "game/BuildingData.h"
#include "game/QELBuilding.h"

class Laboratory : public QELBuilding {
 public:
  DESCRIBED(Laboratory)
};

struct LaboratoryData : BuildingData {
  DESCRIBED(LaboratoryData)
};
