// What the table rows of all towers and traps have in common, given to their attack components.
#pragma once

#include "battle/units/AttackComponent.h"
#include "config/core/Levels.h"

template <class Row>
void readAttack(AttackComponent& attack, const Row& row) {
  attack.favoriteTarget(row.favoriteTarget);
  attack.AvoidObjects(row.CnfAvoidObjects());
  attack.damageType(row.damageType);
  attack.forbidRange(row.forbidRange);
  attack.areaRange(row.areaAttackRange);
  attack.additionalEffect(row.additionalEffect);
  attack.shakeCamera(row.shakeCamera > 0);
  attack.antiArmor(row.antiArmor);
}
