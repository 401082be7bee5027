/*
 * Describes a ship building with its data record, its VIP level limit and its predefined data. The
 * predefined record adds upgradeData to the shared building base.
 */
#include "base/QELVipShip.h"

DESCRIBE(ShipData, BuildingData) {}

DESCRIBE(QELVipShip::VipshipLimitedConf) { FIELDS(vipship_limit_vip_lv); }

DESCRIBE(QELVipShip, QELBuilding) {}

void QELVipShip::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void QELVipShip::InitWithPredefinedData() { NOT_BUILT(); }

void QELVipShip::onStart() { NOT_BUILT(); }

std::string QELVipShip::Intro() const { NOT_BUILT(); }

QELBuilding::OperateList QELVipShip::OperateCodes() { NOT_BUILT(); }

DESCRIBE(VipShipPredefinedData, BuildingBasePredefinedData) { FIELDS(upgradeData); }
