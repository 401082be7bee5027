/*
 * Declares a base record and an upgrade record, each extending its shared building counterpart.
 */
#pragma once

#include "game/BuildingPredefinedData.h"

struct EmpireCastlePredefinedData : BuildingBasePredefinedData {
  DESCRIBED(EmpireCastlePredefinedData)
};

struct EmpireCastleUpgradePredefinedData : BuildingUpgradePredefinedData {
  DESCRIBED(EmpireCastleUpgradePredefinedData)
};
