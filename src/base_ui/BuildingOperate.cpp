/*
 * Describes the common base of the building buttons, with the type and the two handlers that
 * derived buttons list again for themselves.
 */
#include "base_ui/BuildingOperate.h"

DESCRIBE(BuildingOperate, Component) {
  PARTS(eType);
  HANDLERS(OnClick, OnOperateFlyEnd);
}

void BuildingOperate::Init(QELBuilding* /*building*/) { NOT_BUILT(); }

void BuildingOperate::onLateFrame() { NOT_BUILT(); }

void BuildingOperate::OnOperateFlyEnd() { NOT_BUILT(); }

void BuildingOperate::Play(float /*waitDur*/, float /*targetValue*/) { NOT_BUILT(); }

void BuildingOperate::Reset() { NOT_BUILT(); }
