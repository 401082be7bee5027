#include "battle/defences/RotateDefence.h"

DESCRIBE(RotateDefence, Defence) {}

void RotateDefence::StateAttack() { NOT_BUILT(); }

void RotateDefence::AttackDelegate() { NOT_BUILT(); }

DESCRIBE(BallistaTower, RotateDefence) {}

void BallistaTower::CompleteUpgrade() { NOT_BUILT(); }

DESCRIBE(VulcanStatue, RotateDefence) {}

void VulcanStatue::CompleteUpgrade() { NOT_BUILT(); }
