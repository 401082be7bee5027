// Trains the troops that cost black iron.
#pragma once

#include "base/training/TrainingBuilding.h"

// Answers the queue questions for BlackIron troops alone; Init also starts the building's own
// animation once the base class has been set up.
class DarkOilFactory : public TrainingBuilding {
 public:
  void InitWithPredefinedData() override;
  using TrainingBuilding::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  QELBuilding::OperateList OperateCodes() override;
  int totalTime() const override;
  int curUnitNum() const override;
  void UpdateLists() override;
  DESCRIBED(DarkOilFactory)
};
