#include "battle_session/replay/BattleLogCardUI.h"

DESCRIBE(BattleLogCardUI, InboxCardUI) {}
