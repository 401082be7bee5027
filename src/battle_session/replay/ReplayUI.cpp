#include "battle_session/replay/ReplayUI.h"

DESCRIBE(ReplayUI, Component) {}

DESCRIBE(ReplayUI_BattleHintRef) {}
