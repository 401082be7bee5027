// Hands out the particle effects of hero skills and takes them back.
#pragma once

#include "engine/object/Component.h"

class BaseParticleControl;
class Node;

class SkillEffectManager : public Component {
 public:
  static Ref<SkillEffectManager> Instance();

  Ref<BaseParticleControl> CreateSkillEffect(int heroId, Node* root);
  void AddToPool(BaseParticleControl* particle);

  void onWake() override;
  void onStart() override;

 private:
  Ref<Node> PoolTransform;  // inactive; holds what is not in use
  DESCRIBED(SkillEffectManager)
};
