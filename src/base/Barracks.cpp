/*
 * Describes Barracks as a TrainingBuilding and adds no described members of its own.
 */
#include "base/Barracks.h"

DESCRIBE(Barracks, TrainingBuilding) {}

void Barracks::InitWithPredefinedData() { NOT_BUILT(); }

void Barracks::SetAccState(bool /*on*/) { NOT_BUILT(); }

// UpdateBuildingOperate passes the codes of a singly selected building on to the common UI.
QELBuilding::OperateList Barracks::OperateCodes() { NOT_BUILT(); }

int Barracks::totalTime() const { NOT_BUILT(); }

int Barracks::curUnitNum() const { NOT_BUILT(); }

void Barracks::UpdateLists() { NOT_BUILT(); }
