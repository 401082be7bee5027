/*
 * Describes DarkOilFactory as a TrainingBuilding without described members of its own, just like
 * Barracks.
 */
#include "base/DarkOilFactory.h"

DESCRIBE(DarkOilFactory, TrainingBuilding) {}

void DarkOilFactory::InitWithPredefinedData() { NOT_BUILT(); }

void DarkOilFactory::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

// UpdateBuildingOperate tolerates a null list here and shows no operations from the building in
// that case.
QELBuilding::OperateList DarkOilFactory::OperateCodes() { NOT_BUILT(); }

int DarkOilFactory::totalTime() const { NOT_BUILT(); }

int DarkOilFactory::curUnitNum() const { NOT_BUILT(); }

void DarkOilFactory::UpdateLists() { NOT_BUILT(); }
