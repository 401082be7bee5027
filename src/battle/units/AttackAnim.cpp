#include "battle/units/AttackAnim.h"

DESCRIBE(AttackAnim, Component) {}
