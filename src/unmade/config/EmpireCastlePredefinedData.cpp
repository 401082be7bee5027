/*
 * Lists the castle's fields and its single upgrade field on top of the building bases.
 */
#include "unmade/config/EmpireCastlePredefinedData.h"

DESCRIBE(EmpireCastleUpgradePredefinedData, BuildingUpgradePredefinedData) {
  FIELDS(m_housingSpace);
}

DESCRIBE(EmpireCastlePredefinedData, BuildingBasePredefinedData) {
  FIELDS(attackRange, m_requestInterval, CreateRes, CreatePrice, StarPrice, upgradeData);
}
