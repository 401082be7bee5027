// Flags, statues, letters: bought, put down, and sold again for a tenth.
#pragma once

#include "game/QELBuilding.h"

class QELDecoration : public QELBuilding {
 public:
  void InitWithPredefinedData() override;
  void ConfirmBuild() override;
  void CompleteUpgrade() override;
  void Sell() override;
  QELBuilding::OperateList OperateCodes() override;

  void GemCheckComplete();  // the server knows of a sale for gems
  DESCRIBED(QELDecoration)
};
