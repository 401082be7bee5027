#include "battle/units/HeroSkillAssets.h"

DESCRIBE(BattleEffectConf) {}

DESCRIBE(HeroSkillAssets, DataAsset) {}

DESCRIBE(SkillEffectConf) {}
