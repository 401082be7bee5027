// Flags, statues, letters: bought, put down, and sold again for a tenth.
#pragma once

#include "base/nature/RemovableBuilding.h"

class QELDecoration : public RemovableBuilding {
 public:
  void InitWithPredefinedData() override;
  void ConfirmBuild() override;
  void CompleteUpgrade() override;
  void Sell() override;
  QELBuilding::OperateList OperateCodes() override;

  void GemCheckComplete();  // the server knows of a sale for gems

 private:
  void CountLetter(int change);  // if it is one
  void Leave();
  DESCRIBED(QELDecoration)
};
