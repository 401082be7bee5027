// Raises the level of one kind of troop or spell at a time. A research ends at a set server time;
// an upgrade of the laboratory puts that off.
#pragma once

#include "game/buildings/BuildingData.h"
#include "game/buildings/QELBuilding.h"

class OperateHint;
class ResearchBar;
enum QELObjectID : int;

struct LaboratoryData : BuildingData {
  bool isResearch = false;
  int researchID = 0;       // a QELObjectID
  int researchEndTime = 0;  // server time

  using BuildingData::BuildingData;
  DESCRIBED(LaboratoryData)
};

class Laboratory : public QELBuilding {
 public:
  void Clear() override;
  using QELBuilding::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void Reset() override;
  void ConfirmBuild() override;
  void Upgrade() override;
  void CompleteUpgrade() override;
  void CancelUpgrade() override;
  void Select() override;
  void UnSelect() override;
  QELBuilding::OperateList OperateCodes() override;

  void StartResearch(int objectID);  // who calls this has already charged
  void CompleteResearch();           // nothing when none runs
  void FinishResearch();             // of the kind in the record, begun or not
  bool isResearch() const { return mLaboratoryData && mLaboratoryData->isResearch; }
  QELObjectID researchID() const { return mResearchID; }  // or the last one
  int researchLeftTime() const;                           // seconds
  std::string researchLeftTimeText() const;

 private:
  void CheckResearchState();
  void ShowResearch(int time);  // seconds in all
  void ShowHint();
  void ContinueResearch();  // an upgrade that was stopped gives back the rest of its time

  std::shared_ptr<LaboratoryData> mLaboratoryData;  // the building's record
  Ref<ResearchBar> mResearchBar;
  Ref<OperateHint> mOperateHint;
  QELObjectID mResearchID = QELObjectID(0);
  DESCRIBED(Laboratory)
};
