/*
 * Passes the clicks that start and end a battle on to the PVPSceneManager of the active scene,
 * keeping no state itself.
 */
#include "battle_session/hud/PvPBattleUI.h"

#include "battle_session/scenes/PVPSceneManager.h"
#include "game/scenes/QELCamera.h"

DESCRIBE(PvPBattleUI, Component) { HANDLERS(OnClickStart, OnClickEnd); }

void PvPBattleUI::OnClickStart() { QELCamera::ActiveScene<PVPSceneManager>()->StartBattle(); }

void PvPBattleUI::OnClickEnd() { QELCamera::ActiveScene<PVPSceneManager>()->EndBattle(); }
