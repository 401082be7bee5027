// Built-in values of the alliance castle; the game goes by the building table.
#pragma once

#include "unmade/config/BuildingPredefinedData.h"

struct EmpireCastleUpgradePredefinedData : BuildingUpgradePredefinedData {
  int m_housingSpace = 0;
  int housingSpace() const { return m_housingSpace; }
  DESCRIBED(EmpireCastleUpgradePredefinedData)
};

struct EmpireCastlePredefinedData : BuildingBasePredefinedData {
  float attackRange = 0;
  int m_requestInterval = 0;
  Resource CreateRes = RESOURCE_Gold;
  int CreatePrice = 0;
  float StarPrice = 0;
  LevelData<EmpireCastleUpgradePredefinedData> upgradeData;
  int requestInterval() const { return m_requestInterval; }
  DESCRIBED(EmpireCastlePredefinedData)
};
