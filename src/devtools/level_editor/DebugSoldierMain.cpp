#include "devtools/level_editor/DebugSoldierMain.h"

DESCRIBE(DebugSoldierCard, Component) {
  PARTS(soldierList, lblNum, lblLevel, SoldierType, SoldierNum, SoldierLevel);
  HANDLERS(OnSelectionChange, OnSubmitLevel, OnSubmitNum, OnClickRemove);
}

void DebugSoldierCard::InitDebugSoldierCard(DebugSoldierMain* /*mainScript*/, int /*type*/,
                                            int /*num*/, int /*level*/) {
  NOT_BUILT();
}

void DebugSoldierCard::OnSelectionChange(const std::string& /*select*/) { NOT_BUILT(); }

void DebugSoldierCard::OnSubmitLevel(const std::string& /*input*/) { NOT_BUILT(); }

void DebugSoldierCard::OnSubmitNum(const std::string& /*input*/) { NOT_BUILT(); }

void DebugSoldierCard::OnClickRemove() { NOT_BUILT(); }

DESCRIBE(DebugSoldierMain, Component) {
  PARTS(soldierInfo, card, grid);
  HANDLERS(OnClickGet, OnClickOK, OnClickAdd, OnClickRemove);
}

void DebugSoldierMain::OnClickGet() { NOT_BUILT(); }

void DebugSoldierMain::OnClickOK() { NOT_BUILT(); }

void DebugSoldierMain::OnClickAdd() { NOT_BUILT(); }

void DebugSoldierMain::OnClickRemove(Node* /*removeCard*/) { NOT_BUILT(); }

void DebugSoldierMain::Clear() { NOT_BUILT(); }

void DebugSoldierMain::RemoveAll() { NOT_BUILT(); }
