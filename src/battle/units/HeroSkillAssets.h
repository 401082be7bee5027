#pragma once

#include "engine/store/DataAsset.h"

struct BattleEffectConf {
  DESCRIBED(BattleEffectConf)
};

struct HeroSkillAssets : DataAsset {
  DESCRIBED(HeroSkillAssets)
};

struct SkillEffectConf {
  DESCRIBED(SkillEffectConf)
};
