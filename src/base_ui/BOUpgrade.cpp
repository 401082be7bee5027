/*
 * Describes the buttons for information, upgrading, cancelling, finishing now, removing and
 * selling. Those that show an amount list a label for it, and BOUpgrade and BORemove add resource
 * icons.
 */
#include "base_ui/BOUpgrade.h"

DESCRIBE(BOInfo, BuildingOperate) { HANDLERS(OnClick); }

void BOInfo::OnClick() { NOT_BUILT(); }

// OnUpgrade is listed as a handler of its own, beside OnClick, so renaming either method means
// changing this list too.
DESCRIBE(BOUpgrade, BuildingOperate) {
  PARTS(lblUpgradeNum, goldIcon, foodIcon, gemIcon, warPointsIcon, ironIcon, arenaIcon);
  HANDLERS(OnClick, OnUpgrade);
}

void BOUpgrade::Init(QELBuilding* /*building*/) { NOT_BUILT(); }

void BOUpgrade::OnClick() { NOT_BUILT(); }

void BOUpgrade::OnUpgrade() { NOT_BUILT(); }

DESCRIBE(BOCancel, BuildingOperate) { HANDLERS(OnClick); }

void BOCancel::OnClick() { NOT_BUILT(); }

DESCRIBE(BOFinishNow, BuildingOperate) {
  PARTS(lblGemNum);
  HANDLERS(OnClick);
}

void BOFinishNow::OnClick() { NOT_BUILT(); }

void BOFinishNow::onFrame() { NOT_BUILT(); }

DESCRIBE(BORemove, BuildingOperate) {
  PARTS(lblRemoveNum, goldIcon, foodIcon);
  HANDLERS(OnClick);
}

void BORemove::Init(QELBuilding* /*building*/) { NOT_BUILT(); }

void BORemove::OnClick() { NOT_BUILT(); }

DESCRIBE(BOSell, BuildingOperate) { HANDLERS(OnClick); }

void BOSell::OnClick() { NOT_BUILT(); }

// Takes the answer as a bool and is not among the handlers that BOSell lists by name.
void BOSell::OnConfirm(bool /*ret*/) { NOT_BUILT(); }
