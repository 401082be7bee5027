/*
 * Declares a ship building class and the three records that go with it.
 */
#pragma once

#include "game/BuildingData.h"
#include "game/BuildingPredefinedData.h"
#include "game/QELBuilding.h"

/* Declared ahead because the alias inside the class names it before its definition. */
struct QELVipShip_VipshipLimitedConf;

class QELVipShip : public QELBuilding {
 public:
  using VipshipLimitedConf = QELVipShip_VipshipLimitedConf;
  DESCRIBED(QELVipShip)
};

struct QELVipShip_VipshipLimitedConf {
  DESCRIBED(QELVipShip_VipshipLimitedConf)
};

struct ShipData : BuildingData {
  DESCRIBED(ShipData)
};

struct VipShipPredefinedData : BuildingBasePredefinedData {
  DESCRIBED(VipShipPredefinedData)
};
