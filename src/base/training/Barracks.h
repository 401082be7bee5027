// Trains all troops that need no black iron.
#pragma once

#include "base/training/TrainingBuilding.h"

class Barracks : public TrainingBuilding {
 public:
  void InitWithPredefinedData() override;
  void SetAccState(bool on) override;
  QELBuilding::OperateList OperateCodes() override;
  int totalTime() const override;
  int curUnitNum() const override;
  void UpdateLists() override;
  DESCRIBED(Barracks)
};
