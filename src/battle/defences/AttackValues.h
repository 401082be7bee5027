// What the table rows of all towers and traps have in common, given to their attack components.
#pragma once

#include "battle/units/AttackComponent.h"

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

// The whole attack at a level, of those whose rows name one range, one interval and one damage.
template <class Row>
void readAttack(AttackComponent& attack, const Row& row, int level) {
  readAttack(attack, row);
  attack.targets(row.targets);
  attack.range(row.attackRange);
  attack.interval(row.attackInterval);
  attack.damage(row.upgradeData.level(level)->attackValue);
  attack.damageMax(row.upgradeData.back()->attackValue);
}
