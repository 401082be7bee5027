#include "battle_session/hud/PvPBattleUI.h"

DESCRIBE(PvPBattleUI, Component) {}
