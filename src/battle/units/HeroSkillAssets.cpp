/*
 * Loads the table of skill effects once and finds a hero's entry through a dictionary from hero to
 * list position, falling back to the shared entry.
 */
#include "battle/units/HeroSkillAssets.h"

#include "engine/store/Resources.h"
#include "game/effects_and_sound/BaseParticleControl.h"

DESCRIBE(SkillEffectConf) { FIELDS(SkillEffect); }

DESCRIBE(BattleEffectConf) { FIELDS(effectName, alias, skillEffect); }

DESCRIBE(HeroSkillAssets, DataAsset) { FIELDS(battleEffectConfList); }

Ref<HeroSkillAssets> HeroSkillAssets::Instance() {
  static Static<Ref<HeroSkillAssets>> instance;
  // A failed load leaves this empty, so the next call tries again.
  if (*instance) return *instance;
  *instance = Resources::load<HeroSkillAssets>(RES_NAME);
  HeroSkillAssets* loaded = *instance;
  if (!loaded) return nullptr;
  loaded->confDic.clear();
  for (int i = 0; i < static_cast<int>(loaded->battleEffectConfList.size()); ++i) {
    // If two entries name the same hero, the later one wins.
    loaded->confDic[loaded->battleEffectConfList[i].alias] = i;
  }
  return loaded;
}

const SkillEffectConf& HeroSkillAssets::GetSkillConf(int heroId) {
  return GetHeroConf(heroId).skillEffect;
}

// A hero without an entry has that of all others.
const BattleEffectConf& HeroSkillAssets::GetHeroConf(int heroId) {
  const int* place = confDic.find(heroId);
  if (!place) {
    Log::error("no hero effect config");
    place = confDic.find(ID_None);
  }
  // Callers get a reference, so there is no empty answer to give.
  if (!place) throw std::runtime_error("HeroSkillAssets has no entry for all other heroes");
  return battleEffectConfList[*place];
}
