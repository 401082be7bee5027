#include "battle/defences/SlimeAttackEffect.h"

DESCRIBE(SlimeAttackEffect, AEffect) { PARTS(AnimSlime, AnimTime); }

void SlimeAttackEffect::Play() { NOT_BUILT(); }

DESCRIBE(SlimeDebuffEffect, AEffect) {}

void SlimeDebuffEffect::Play() { NOT_BUILT(); }

void SlimeDebuffEffect::Stop() { NOT_BUILT(); }
