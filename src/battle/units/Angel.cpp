#include "battle/units/Angel.h"

DESCRIBE(Angel, Army) {}

void Angel::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void Angel::FindTarget() { NOT_BUILT(); }

void Angel::StateMove() { NOT_BUILT(); }

void Angel::AttackDelegate() { NOT_BUILT(); }

void Angel::AttackCompleteDelegate() { NOT_BUILT(); }
