#pragma once

#include "ui/GemPromptBox.h"
#include "ui/QuvUIBase.h"

class BattleChooseUI : public QuvUIBase {
 public:
  struct CConfirmUseDiamond_BuyEnergy : GemPromptBox_IConfirmUseDiamond {
    DESCRIBED(CConfirmUseDiamond_BuyEnergy)
  };
  DESCRIBED(BattleChooseUI)
};
