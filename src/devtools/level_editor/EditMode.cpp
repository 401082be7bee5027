#include "devtools/level_editor/EditMode.h"

DESCRIBE(EditMode, Component) {
  PARTS(m_MapList, SaveObject, SaveServerObject, version, panelEdit, soldierMain);
  HANDLERS(OnMapSelectionChange, OnMessageOpenClick, OnSaveClick, OnSaveServerClick,
           OnSaveServerConfirmClick);
}

void EditMode::onWake() { NOT_BUILT(); }

void EditMode::onStart() { NOT_BUILT(); }

void EditMode::OnMapSelectionChange(const std::string& /*item*/) { NOT_BUILT(); }

void EditMode::OnMessageOpenClick() { NOT_BUILT(); }

void EditMode::OnSaveClick() { NOT_BUILT(); }

void EditMode::OnSaveServerClick() { NOT_BUILT(); }

void EditMode::OnSaveServerConfirmClick(int /*ret*/) { NOT_BUILT(); }

void EditMode::CreateBuilding(QELObjectID /*objectID*/) { NOT_BUILT(); }

void EditMode::CreateMainBase() { NOT_BUILT(); }

void EditMode::CreateWall() { NOT_BUILT(); }

void EditMode::CreateHut() { NOT_BUILT(); }

void EditMode::CreateCampsite() { NOT_BUILT(); }

void EditMode::CreateMine() { NOT_BUILT(); }
