#include "battle/effects/EffectManager.h"

DESCRIBE(EffectManager) {}

DESCRIBE(EffectManager::LegacyPetEffects) {}
