/*
 * Describes the BORepair and BORepairAll buttons. Both have a lblRepireNum label and an OnClick
 * handler, but only BORepair lists icons for gold, food, gem and iron.
 */
#include "base_ui/BORepair.h"

DESCRIBE(BORepair, BuildingOperate) {
  PARTS(lblRepireNum, goldIcon, foodIcon, gemIcon, ironIcon);
  HANDLERS(OnClick);
}

void BORepair::Init(QELBuilding* /*building*/) { NOT_BUILT(); }

void BORepair::OnClick() { NOT_BUILT(); }

DESCRIBE(BORepairAll, BuildingOperate) {
  PARTS(lblRepireNum);
  HANDLERS(OnClick);
}

void BORepairAll::Init(QELBuilding* /*building*/) { NOT_BUILT(); }

void BORepairAll::OnClick() { NOT_BUILT(); }
