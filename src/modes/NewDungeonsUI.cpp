/*
 * Defines the dungeon screen, which is opened with a root node and a BattleChooseUI as its host.
 * Each UIStageRef ties a stage's node, data and icon together and has its own refresh, activation
 * and icon methods.
 */
#include "modes/NewDungeonsUI.h"

namespace QuvUI {

DESCRIBE(NewDungeonsUI, Component) {
  PARTS(pfbCard);
  HANDLERS(OnCloseClick, OnStageClick);
}

Ref<NewDungeonsUI> NewDungeonsUI::Open(Node* /*root*/, BattleChooseUI* /*uiHost*/) { NOT_BUILT(); }

void NewDungeonsUI::Close() { NOT_BUILT(); }

void NewDungeonsUI::OnCloseClick() { NOT_BUILT(); }

void NewDungeonsUI::SetStageView() { NOT_BUILT(); }

// Gets only the clicked Node. UIStageRef keeps a node in go beside its data, which allows the
// click to be matched to a stage.
void NewDungeonsUI::OnStageClick(Node* /*go*/) { NOT_BUILT(); }

void NewDungeonsUI::onDestroy() { NOT_BUILT(); }

DESCRIBE(NewDungeonsUI::UIStageRef) { FIELDS(go, data, icon); }

void NewDungeonsUI::UIStageRef::RefreshUI() { NOT_BUILT(); }

void NewDungeonsUI::UIStageRef::SetStageActive() { NOT_BUILT(); }

void NewDungeonsUI::UIStageRef::SetIcon() { NOT_BUILT(); }

}  // namespace QuvUI
