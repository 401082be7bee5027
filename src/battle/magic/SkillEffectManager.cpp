#include "battle/magic/SkillEffectManager.h"

DESCRIBE(SkillEffectManager) {}
