/*
 * Describes a decoration as a QELBuilding with nothing listed by name, next to its placing,
 * selling and operate-code methods.
 */
#include "base/QELDecoration.h"

DESCRIBE(QELDecoration, QELBuilding) {}

void QELDecoration::InitWithPredefinedData() { NOT_BUILT(); }

void QELDecoration::ConfirmBuild() { NOT_BUILT(); }

void QELDecoration::CompleteUpgrade() { NOT_BUILT(); }

void QELDecoration::Sell() { NOT_BUILT(); }

QELBuilding::OperateList QELDecoration::OperateCodes() { NOT_BUILT(); }

void QELDecoration::GemCheckComplete() { NOT_BUILT(); }
