#include "base_ui/BOMulUpgrade.h"

DESCRIBE(BOMulUpgrade, BuildingOperate) {
  PARTS(lblUpgradeNum, goldIcon, foodIcon, diamondIcon, ironIcon);
  HANDLERS(OnClick);
}

void BOMulUpgrade::Init(QELBuilding* /*building*/) { NOT_BUILT(); }

void BOMulUpgrade::OnClick() { NOT_BUILT(); }

DESCRIBE(BOMulRotate, BuildingOperate) { HANDLERS(OnClick); }

void BOMulRotate::OnClick() { NOT_BUILT(); }

DESCRIBE(BOSelectVol, BuildingOperate) { HANDLERS(OnClick); }

void BOSelectVol::OnClick() { NOT_BUILT(); }

DESCRIBE(BOSelectLvVol, BuildingOperate) { HANDLERS(OnClick); }

void BOSelectLvVol::OnClick() { NOT_BUILT(); }
