#include "battle/units/HeroSkillAssets.h"

DESCRIBE(SkillEffectConf) { FIELDS(SkillEffect); }

DESCRIBE(BattleEffectConf) { FIELDS(effectName, alias, skillEffect); }

DESCRIBE(HeroSkillAssets, DataAsset) { FIELDS(battleEffectConfList); }

Ref<HeroSkillAssets> HeroSkillAssets::Instance() { NOT_BUILT(); }

const SkillEffectConf& HeroSkillAssets::GetSkillConf(int /*heroId*/) { NOT_BUILT(); }

const BattleEffectConf& HeroSkillAssets::GetHeroConf(int /*heroId*/) { NOT_BUILT(); }
