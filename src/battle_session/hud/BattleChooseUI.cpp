#include "battle_session/hud/BattleChooseUI.h"

DESCRIBE(BattleChooseUI, QuvUIBase) {}

DESCRIBE(BattleChooseUI::CConfirmUseDiamond_BuyEnergy, GemPromptBox_IConfirmUseDiamond) {}
