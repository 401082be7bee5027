/*
 * Describes a building that runs research next to its own upgrades, and the data record behind it.
 * The record adds a research flag, an ID and an end time to BuildingData.
 */
#include "base/Laboratory.h"

#include "core/ServerNameAttribute.h"

DESCRIBE(LaboratoryData, BuildingData) {
  FIELDS(isResearch, researchID, researchEndTime);
  // Members use camel case and the server keys use snake case, so each field needs a mark to pair
  // them. Renaming researchEndTime, for instance, leaves the key research_end_time as it is.
  MARK(isResearch, ServerNameAttribute{"is_research"});
  MARK(researchID, ServerNameAttribute{"research_id"});
  MARK(researchEndTime, ServerNameAttribute{"research_end_time"});
}

DESCRIBE(Laboratory, QELBuilding) {}

void Laboratory::Clear() { NOT_BUILT(); }

void Laboratory::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void Laboratory::Reset() { NOT_BUILT(); }

void Laboratory::ConfirmBuild() { NOT_BUILT(); }

void Laboratory::Upgrade() { NOT_BUILT(); }

void Laboratory::CompleteUpgrade() { NOT_BUILT(); }

void Laboratory::CancelUpgrade() { NOT_BUILT(); }

void Laboratory::Select() { NOT_BUILT(); }

void Laboratory::UnSelect() { NOT_BUILT(); }

QELBuilding::OperateList Laboratory::OperateCodes() { NOT_BUILT(); }

void Laboratory::StartResearch(int /*objectID*/) { NOT_BUILT(); }

void Laboratory::CompleteResearch() { NOT_BUILT(); }

int Laboratory::researchLeftTime() const { NOT_BUILT(); }

// Text form of the remaining time; researchLeftTime() gives it as an int.
std::string Laboratory::researchLeftTimeText() const { NOT_BUILT(); }

void Laboratory::CheckResearchState() { NOT_BUILT(); }

void Laboratory::ContinueResearch() { NOT_BUILT(); }
