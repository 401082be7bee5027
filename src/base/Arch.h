/*
 * Declares the Arch building with its base data and upgrade data, each derived from the matching
 * general building type.
 */
#pragma once

#include "game/BuildingPredefinedData.h"
#include "game/QELBuilding.h"

class Arch : public QELBuilding {
 public:
  DESCRIBED(Arch)
};

struct ArchPredefinedData : BuildingBasePredefinedData {
  DESCRIBED(ArchPredefinedData)
};

struct ArchUpgradePredefinedData : BuildingUpgradePredefinedData {
  DESCRIBED(ArchUpgradePredefinedData)
};
