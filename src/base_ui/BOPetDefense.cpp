#include "base_ui/BOPetDefense.h"

namespace QuvUI {

DESCRIBE(BOPetDefense, BuildingOperate) {
  PART(txtInfo, "Info");
  PART(txtCd, "txtCd");
  HANDLERS(OnClick);
}

void BOPetDefense::Init(QELBuilding* /*building*/) { NOT_BUILT(); }

void BOPetDefense::OnClick() { NOT_BUILT(); }

void BOPetDefense::OnCancelConfirm(bool /*ret*/) { NOT_BUILT(); }

void BOPetDefense::OnClearCdConfirm(bool /*ret*/) { NOT_BUILT(); }

}  // namespace QuvUI

DESCRIBE(BOFillProductive, BuildingOperate) { HANDLERS(OnClick); }

void BOFillProductive::OnClick() { NOT_BUILT(); }
