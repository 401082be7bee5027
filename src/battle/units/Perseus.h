// A hero with Octavian's looks and no spell.
#pragma once

#include "battle/units/Hero.h"

class Node;
struct ObjectData;
class Particles;

namespace Pvp {

class Perseus : public Hero {
 public:
  Ref<Node> goAtkCfx, goBullet, goHitCfx;  // templates

  using Hero::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void StateDestory(int senderID) override;

  void OnAttackEventReceived(const std::string& aname);
  void PlayAttackAnim();

 private:
  void LoadAttackCfx();

  Ref<Node> mAtkCfxInst;
  Ref<Particles> mAnimHorizon, mAnimVertical;
  DESCRIBED(Perseus)
};

}  // namespace Pvp
