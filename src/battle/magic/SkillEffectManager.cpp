/*
 * Takes the skill effect of a hero from the pool, starts it on a given node and later puts it back
 * beneath an inactive one. onWake publishes the instance that callers look up, and onStart creates
 * the inactive node, so effects can be returned only after both.
 */
#include "battle/magic/SkillEffectManager.h"

#include "battle/effects/SpawnPoolManager.h"
#include "battle/units/HeroSkillAssets.h"
#include "engine/object/Node.h"
#include "game/effects_and_sound/BaseParticleControl.h"

DESCRIBE(SkillEffectManager, Component) {}

Ref<SkillEffectManager> SkillEffectManager::Instance() { return *live<SkillEffectManager>; }

void SkillEffectManager::onWake() { *live<SkillEffectManager> = this; }

void SkillEffectManager::onStart() {
  PoolTransform = Node::create("SkillEffects", &node());
  PoolTransform->active(false);
}

Ref<BaseParticleControl> SkillEffectManager::CreateSkillEffect(int heroId, Node* root) {
  const auto assets = HeroSkillAssets::Instance();
  const auto pool = SpawnPoolManager::Instance();
  const auto original = assets ? assets->GetSkillConf(heroId).SkillEffect : nullptr;
  // Without assets, effect or pool the caller gets null; QELSkill::SkillStart then goes on without
  // particles.
  if (!original || !pool) return nullptr;
  const auto particle = pool->GetEffectInPool(&original->node(), root->localPosition());
  if (particle) particle->InitAndStart(root);
  return particle;
}

void SkillEffectManager::AddToPool(BaseParticleControl* particle) {
  // The parent tells whether the particle is already back, so a second return doesn't enter it in
  // the pool twice.
  if (particle->node().parent() == PoolTransform) return;
  particle->node().parent(PoolTransform);
  SpawnPoolManager::Instance()->AddInPool(&particle->node());
}
