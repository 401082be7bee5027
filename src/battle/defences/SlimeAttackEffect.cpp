#include "battle/defences/SlimeAttackEffect.h"

DESCRIBE(SlimeAttackEffect, AEffect) {}

DESCRIBE(SlimeDebuffEffect, AEffect) {}
