// A hero with Octavian's looks and no spell.
#pragma once

#include "battle/units/Hero.h"
#include "battle/units/KnifeSwing.h"

class Node;
struct ObjectData;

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

  KnifeSwing mSwing;
  DESCRIBED(Perseus)
};

}  // namespace Pvp
