/*
 * Gives defences their own types for building data and upgrade data, without new fields.
 */
#pragma once

#include "game/BuildingPredefinedData.h"

struct DefencePredefinedData : BuildingBasePredefinedData {
  DESCRIBED(DefencePredefinedData)
};

struct DefenceUpgradePredefinedData : BuildingUpgradePredefinedData {
  DESCRIBED(DefenceUpgradePredefinedData)
};
