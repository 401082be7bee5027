/*
 * Describes a natural object as a QELBuilding, with completing and cancelling its removal handled
 * by the upgrade methods.
 */
#include "base/QELNatural.h"

DESCRIBE(QELNatural, QELBuilding) {}

void QELNatural::InitWithPredefinedData() { NOT_BUILT(); }

void QELNatural::CompleteUpgrade() { NOT_BUILT(); }

void QELNatural::CancelUpgrade() { NOT_BUILT(); }

QELBuilding::OperateList QELNatural::OperateCodes() { NOT_BUILT(); }

void QELNatural::ForceDestroy() { NOT_BUILT(); }
