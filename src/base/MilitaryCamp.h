/*
 * Declares a camp building class and its BuildingData-based record.
 */
#pragma once

#include "game/BuildingData.h"
#include "game/QELBuilding.h"

class MilitaryCamp : public QELBuilding {
 public:
  DESCRIBED(MilitaryCamp)
};

struct MilitaryCampData : BuildingData {
  DESCRIBED(MilitaryCampData)
};
