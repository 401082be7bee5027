// A tree, a bush or a mine that stands in the way. Removing it runs like an upgrade, and brings
// something at the end.
#pragma once

#include "game/QELBuilding.h"

class QELNatural : public QELBuilding {
 public:
  void InitWithPredefinedData() override;
  void CompleteUpgrade() override;
  void CancelUpgrade() override;
  QELBuilding::OperateList OperateCodes() override;

  void ForceDestroy();
  DESCRIBED(QELNatural)
};
