#include "battle_session/hud/PvPBattleUI.h"

DESCRIBE(PvPBattleUI, Component) { HANDLERS(OnClickStart, OnClickEnd); }

void PvPBattleUI::OnClickStart() { NOT_BUILT(); }

void PvPBattleUI::OnClickEnd() { NOT_BUILT(); }
