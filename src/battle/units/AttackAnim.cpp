#include "battle/units/AttackAnim.h"

DESCRIBE(AttackAnim, Component) {}

void AttackAnim::Attack() { NOT_BUILT(); }

void AttackAnim::onWake() { NOT_BUILT(); }
