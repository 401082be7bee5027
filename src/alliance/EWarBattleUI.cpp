/*
 * Describes the battle panel, with handlers for moving to the previous or next house, for the
 * battle button, and for map view and battle triggers. Open and Init share the selected house, the
 * house list and the canBattle flag; Open adds the root node.
 */
#include "alliance/EWarBattleUI.h"

namespace EWar {

DESCRIBE(EWarBattleUI, Component) {
  PARTS(txtPlayerName, txtLevel, AvatarPanel, txtName, btnBattle, uiRes, txtRate, stars);
  HANDLERS(OnPreClick, OnNextClick, OnBattleClick, OnEWarMapViewTrigger, OnEWarSnsBattleTrigger);
}

void EWarBattleUI::Open(Node* /*tRoot*/, EWarBlockHouse* /*sel*/, const HouseList& /*members*/,
                        bool /*canBattle*/) {
  NOT_BUILT();
}

void EWarBattleUI::Close() { NOT_BUILT(); }

void EWarBattleUI::Init(EWarBlockHouse* /*sel*/, const HouseList& /*members*/, bool /*canBattle*/) {
  NOT_BUILT();
}

void EWarBattleUI::RefreshUI() { NOT_BUILT(); }

void EWarBattleUI::OnPreClick() { NOT_BUILT(); }

void EWarBattleUI::OnNextClick() { NOT_BUILT(); }

void EWarBattleUI::OnBattleClick() { NOT_BUILT(); }

void EWarBattleUI::OnEWarMapViewTrigger(const std::shared_ptr<EWarData::EWarNewMapData>& /*dt*/) {
  NOT_BUILT();
}

// The war map's counterpart, which also takes an int code, is named OnEWarBattleTrigger; the names
// are close but not interchangeable in a HANDLERS list.
void EWarBattleUI::OnEWarSnsBattleTrigger(int /*code*/) { NOT_BUILT(); }

}  // namespace EWar
