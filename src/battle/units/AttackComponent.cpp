#include "battle/units/AttackComponent.h"

DESCRIBE_ENUM(AttackComponent_AttackType) { MEMBERS(); }

DESCRIBE(AttackComponent, Component) {}

DESCRIBE_ENUM(AttackComponent::FrozeSk) { MEMBERS(); }

DESCRIBE(AttackComponent_HellTowerMultiConf) {}
