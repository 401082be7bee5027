// Which particle effect each hero's skill shows.
#pragma once

#include "engine/store/DataAsset.h"
#include "game/objects/QELObjectID.h"

class BaseParticleControl;

struct SkillEffectConf {
  Ref<BaseParticleControl> SkillEffect;  // template
  DESCRIBED(SkillEffectConf)
};

struct BattleEffectConf {
  std::string effectName;
  QELObjectID alias = QELObjectID(0);  // the hero; -1 for all that have no entry
  SkillEffectConf skillEffect;
  DESCRIBED(BattleEffectConf)
};

class HeroSkillAssets : public DataAsset {
 public:
  static constexpr const char* RES_NAME = "HeroSkillAssets";

  std::vector<BattleEffectConf> battleEffectConfList;

  static Ref<HeroSkillAssets> Instance();
  const SkillEffectConf& GetSkillConf(int heroId);
  const BattleEffectConf& GetHeroConf(int heroId);

 private:
  Dictionary<int, int> confDic;  // hero -> place in the list
  DESCRIBED(HeroSkillAssets)
};
