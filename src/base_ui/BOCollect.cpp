/*
 * Describes three building operations, each with its own sprites and a click handler: one for
 * collecting with a gold and a food icon, one for a daily award and one for daily iron. The iron
 * one also has a callback that takes an amount.
 */
#include "base_ui/BOCollect.h"

DESCRIBE(BOCollect, BuildingOperate) {
  PARTS(goldIcon, foodIcon);
  HANDLERS(OnClick);
}

void BOCollect::Init(QELBuilding* /*building*/) { NOT_BUILT(); }

void BOCollect::OnClick() { NOT_BUILT(); }

void BOCollect::onFrame() { NOT_BUILT(); }

void BOCollect::RefreshUI() { NOT_BUILT(); }

DESCRIBE(BOGetDailyAward, BuildingOperate) {
  PARTS(bgSprite);
  HANDLERS(OnClick);
}

void BOGetDailyAward::Init(QELBuilding* /*building*/) { NOT_BUILT(); }

void BOGetDailyAward::OnClick() { NOT_BUILT(); }

void BOGetDailyAward::ReflushUI(bool /*got*/) { NOT_BUILT(); }

DESCRIBE(BOGetDailyIron, BuildingOperate) {
  PARTS(lbl, bgSprite);
  HANDLERS(OnClick);
}

void BOGetDailyIron::Init(QELBuilding* /*building*/) { NOT_BUILT(); }

void BOGetDailyIron::OnClick() { NOT_BUILT(); }

void BOGetDailyIron::CallbackGetIron(int /*iron*/) { NOT_BUILT(); }

void BOGetDailyIron::RefreshUI() { NOT_BUILT(); }
