#include "devtools/level_editor/PanelEdit.h"

DESCRIBE(PanelEdit, Component) {
  PARTS(iptMapName, iptMapGood, iptMapFood, lblMapName, level, goldMax, goldStorage, foodMax,
        foodStorage, ironMax, ironStorage, objectID, hp, attack, range, attackType, attackAreaRange,
        info);
  HANDLERS(OnClickApply, OnClickDelete);
}

void PanelEdit::onStart() { NOT_BUILT(); }

void PanelEdit::onFrame() { NOT_BUILT(); }

void PanelEdit::SetMapInfo() { NOT_BUILT(); }

void PanelEdit::SetBuildInfo(QELBuilding* /*data*/) { NOT_BUILT(); }

void PanelEdit::OnClickApply() { NOT_BUILT(); }

void PanelEdit::OnClickDelete(int /*ret*/) { NOT_BUILT(); }

void PanelEdit::SelectVol() { NOT_BUILT(); }
