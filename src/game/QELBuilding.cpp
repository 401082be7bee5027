#include "game/QELBuilding.h"

DESCRIBE_ENUM(QELBuilding_OperateState) {
  MEMBERS(None, Static, Selected, SelectedAfterMoved, Moved);
}

DESCRIBE(QELBuilding, QELObject) {}

DESCRIBE_ENUM(QELBuilding::AnimSk) { MEMBERS(Idle, Scale, Selected, Froze, Exit, Show); }

DESCRIBE_ENUM(QELBuilding::ItemDamageSk) { MEMBERS(); }
