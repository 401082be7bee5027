#include "battle/magic/SkillEffectManager.h"

DESCRIBE(SkillEffectManager, Component) {}

Ref<SkillEffectManager> SkillEffectManager::Instance() { NOT_BUILT(); }

Ref<BaseParticleControl> SkillEffectManager::CreateSkillEffect(int /*heroId*/, Node* /*root*/) {
  NOT_BUILT();
}

void SkillEffectManager::AddToPool(BaseParticleControl* /*particle*/) { NOT_BUILT(); }

void SkillEffectManager::onWake() { NOT_BUILT(); }

void SkillEffectManager::onStart() { NOT_BUILT(); }
