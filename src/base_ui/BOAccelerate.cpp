/*
 * Describes three building operations, of which the accelerating one also has two confirmations
 * for spending gems.
 */
#include "base_ui/BOAccelerate.h"

#include "core/PayByServerInterfaceAttribute.h"

DESCRIBE(BOAccelerate, BuildingOperate) {
  PARTS(lblAccGem, lblInfo, lblTime);
  HANDLERS(OnClick, OnOperateFlyEnd, OnPurchaseFinished);
}

void BOAccelerate::Init(QELBuilding* /*building*/) { NOT_BUILT(); }

void BOAccelerate::OnClick() { NOT_BUILT(); }

void BOAccelerate::onFrame() { NOT_BUILT(); }

void BOAccelerate::OnOperateFlyEnd() { NOT_BUILT(); }

void BOAccelerate::OnPurchaseFinished(int /*code*/) { NOT_BUILT(); }

void BOAccelerate::RefreshUI() { NOT_BUILT(); }

// The building and the gem cost are fields of the confirmation itself, apart from those of the
// button.
DESCRIBE(BOAccelerate::CCAccelerate, GemPromptBox_IConfirmUseDiamond) {
  FIELDS(mBuilding, mGemCost);
  CLASS_MARK(CustomAttributes::PayByServerInterfaceAttribute{});
}

void BOAccelerate::CCAccelerate::Confirm() { NOT_BUILT(); }

// Inherits the building and the cost, but has its own Confirm and carries the payment mark itself,
// beside the one on its base.
DESCRIBE(BOAccelerate::CCTrainAccelerate, BOAccelerate::CCAccelerate) {
  CLASS_MARK(CustomAttributes::PayByServerInterfaceAttribute{});
}

void BOAccelerate::CCTrainAccelerate::Confirm() { NOT_BUILT(); }

DESCRIBE(BOMoreUpgrades, BuildingOperate) { HANDLERS(OnClick); }

void BOMoreUpgrades::OnClick() { NOT_BUILT(); }

DESCRIBE(BOSetHero, BuildingOperate) {
  PARTS(BgSprite);
  HANDLERS(OnClick);
}

void BOSetHero::OnClick() { NOT_BUILT(); }
