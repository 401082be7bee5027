#include "base_ui/BOViewEmpire.h"

DESCRIBE(BOViewEmpire, BuildingOperate) { HANDLERS(OnClick); }

void BOViewEmpire::OnClick() { NOT_BUILT(); }

DESCRIBE(BOUnionHelp, BuildingOperate) {
  PART(txtInfo, "Info");
  HANDLERS(OnClick);
}

void BOUnionHelp::Init(QELBuilding* /*building*/) { NOT_BUILT(); }

void BOUnionHelp::OnClick() { NOT_BUILT(); }
