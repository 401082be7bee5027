#pragma once

#include "base_ui/SoldierCard_Camp.h"
#include "core/QelObserverProxy.h"
#include "engine/object/Component.h"
#include "ui/GemPromptBox.h"

enum class BattleUI_ResultSk : int;

class BattleUI : public Component,
                 public SoldierCard_Camp_ISoldierCardSelect,
                 public Gof::IQelObserver,
                 public SoldierCard_Camp_ISoldierCardChange {
 public:
  using ResultSk = BattleUI_ResultSk;
  struct ArmyCardData {
    DESCRIBED(ArmyCardData)
  };
  struct EmpireWarChangeOpponent : GemPromptBox_IConfirmUseDiamond {
    DESCRIBED(EmpireWarChangeOpponent)
  };
  struct UIChestState {
    DESCRIBED(UIChestState)
  };
  DESCRIBED(BattleUI)
};
