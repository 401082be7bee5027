#include "battle_session/hud/BattleUI.h"

DESCRIBE(BattleUI, Component, SoldierCard_Camp_ISoldierCardSelect, Gof::IQelObserver,
         SoldierCard_Camp_ISoldierCardChange) {}

DESCRIBE(BattleUI::ArmyCardData) {}

DESCRIBE(BattleUI::EmpireWarChangeOpponent, GemPromptBox_IConfirmUseDiamond) {}

DESCRIBE(BattleUI::UIChestState) {}
