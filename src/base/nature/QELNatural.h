// A tree, a bush or a mine that stands in the way. Removing it runs like an upgrade, and brings
// something at the end.
#pragma once

#include "base/nature/RemovableBuilding.h"

class QELNatural : public RemovableBuilding {
 public:
  void InitWithPredefinedData() override;
  void CompleteUpgrade() override;
  QELBuilding::OperateList OperateCodes() override;

  void ForceDestroy();
  DESCRIBED(QELNatural)
};
