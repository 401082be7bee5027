/*
 * Describes a camp record and the manager that works on lists of such records. A record ties a
 * camp to its housing space and army list, and the manager's calls look records up by MilitaryCamp
 * or pass army entries to them. A config switch, read through IsReleased, tells callers whether
 * the feature is on.
 */
#include "base/IntegratedCampManager.h"

#include "config/core/GameplayConfManager.h"

DESCRIBE(IntegratedCampData) { FIELDS(camp, housingSpace, militaryList); }

int IntegratedCampData::CurSpace() const { NOT_BUILT(); }

bool IntegratedCampData::AddArmyData(const ArmyData& /*entry*/) { NOT_BUILT(); }

bool IntegratedCampData::ForceAddArmyData(const ArmyData& /*entry*/) { NOT_BUILT(); }

void IntegratedCampData::CreateDisplayArmys(int /*objectID*/) { NOT_BUILT(); }

bool IntegratedCampData::RemoveArmyData(int /*objectID*/) { NOT_BUILT(); }

namespace QuvData {

DESCRIBE(IntegratedCampManager) {}

bool IntegratedCampManager::IsReleased() const {
  // The field is looked up on each call and no copy is kept here. A value of 1 gives true, while 0
  // and negative values give false.
  return Conf::GameplayConfManager::Instance()->GetConfField("UseNewCampsiteData") > 0;
}

int IntegratedCampManager::GetOccupiedCampSpacing(const CampList& /*camps*/) { NOT_BUILT(); }

int IntegratedCampManager::GetTotalCampSpacing(const CampList& /*camps*/) { NOT_BUILT(); }

void IntegratedCampManager::Clear() { NOT_BUILT(); }

void IntegratedCampManager::InitSettings() { NOT_BUILT(); }

std::shared_ptr<IntegratedCampData> IntegratedCampManager::GetCampData(MilitaryCamp* /*camp*/) {
  NOT_BUILT();
}

void IntegratedCampManager::FillCamps(const ArmyList& /*entries*/) { NOT_BUILT(); }

// Both arguments are non-const references, so the caller's camps and entry are open to change by
// this call.
bool IntegratedCampManager::FillArmyToCamp(CampList& /*camps*/, ArmyData& /*entry*/) {
  NOT_BUILT();
}

bool IntegratedCampManager::AddArmyDataToCamp(ArmyData& /*entry*/) { NOT_BUILT(); }

bool IntegratedCampManager::RemoveArmyDataFromCamp(const ArmyData& /*entry*/) { NOT_BUILT(); }

void IntegratedCampManager::CreateTempCampArmys(const ArmyList& /*entries*/) { NOT_BUILT(); }

}  // namespace QuvData
