/*
 * Describes a tombstone building with two listed parts, icons and sprIcon, which is filled from a
 * RecordDeadData record through SetData.
 */
#include "base/QelTombstone.h"

namespace QuvUI {

DESCRIBE(QelTombstone, QELBuilding) { PARTS(icons, sprIcon); }

void QelTombstone::InitWithPredefinedData() { NOT_BUILT(); }

QELBuilding::OperateList QelTombstone::OperateCodes() { NOT_BUILT(); }

void QelTombstone::SetData(const QuvData::RecordDeadData& /*record*/) { NOT_BUILT(); }

void QelTombstone::ShowCollectCfx() { NOT_BUILT(); }

}  // namespace QuvUI
