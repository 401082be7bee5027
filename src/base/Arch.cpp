/*
 * Describes the Arch building and the predefined data that goes with it. ArchPredefinedData
 * carries upgradeData, and the upgrade type adds m_dailyReward and m_heroHpBonus to the common
 * building upgrade data.
 */
#include "base/Arch.h"

DESCRIBE(Arch, QELBuilding) {}

void Arch::onWake() { NOT_BUILT(); }

void Arch::InitWithPredefinedData() { NOT_BUILT(); }

void Arch::CompleteUpgrade() { NOT_BUILT(); }

void Arch::Collect(int /*honor*/) { NOT_BUILT(); }

DESCRIBE(ArchUpgradePredefinedData, BuildingUpgradePredefinedData) {
  FIELDS(m_dailyReward, m_heroHpBonus);
}

DESCRIBE(ArchPredefinedData, BuildingBasePredefinedData) { FIELDS(upgradeData); }
