/*
 * Describes BOReload and BOShifter as two separate kinds of BuildingOperate, listing for each the
 * parts and handlers known by name. Both list OnOperateFlyEnd beside OnClick, the same pair that
 * BuildingOperate itself lists.
 */
#include "base_ui/BOReload.h"

DESCRIBE(BOReload, BuildingOperate) {
  PARTS(spriteIcon, txtHint, barIron);
  HANDLERS(OnClick, OnOperateFlyEnd);
}

void BOReload::Init(QELBuilding* /*building*/) { NOT_BUILT(); }

void BOReload::OnClick() { NOT_BUILT(); }

void BOReload::OnOperateFlyEnd() { NOT_BUILT(); }

bool BOReload::IsTowerFull() const { NOT_BUILT(); }

void BOReload::RefreshUI() { NOT_BUILT(); }

// Reload and Full alternate, first plain, then for Coin, then for Food, so each pair stays
// together.
DESCRIBE_ENUM(BOReload::EmIcon) {
  MEMBERS(BtnReload, BtnFull, BtnReloadCoin, BtnFullCoin, BtnReloadFood, BtnFullFood);
}

DESCRIBE(BOShifter, BuildingOperate) {
  PARTS(txtMode);
  HANDLERS(OnClick, OnOperateFlyEnd);
}

void BOShifter::Init(QELBuilding* /*building*/) { NOT_BUILT(); }

void BOShifter::OnClick() { NOT_BUILT(); }

void BOShifter::OnOperateFlyEnd() { NOT_BUILT(); }

void BOShifter::RefreshUI() { NOT_BUILT(); }
