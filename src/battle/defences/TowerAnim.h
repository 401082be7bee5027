// The pictures of a tower or trap. It times the attack cycle on the fixed steps and calls the tower
// twice in each: when the shot leaves and when the cycle is over.
#pragma once

#include "game/animation/ObjectAnim.h"

class Sprite2D;

class TowerAnim : public ObjectAnim {
 public:
  using AttackActionDelegate = Action;
  using AttackCompleteDelegate = Delegate<bool()>;  // true: start no other cycle

  AttackActionDelegate attackActionDelegate;
  AttackCompleteDelegate attackCompleteDelegate;
  Array<Ref<Sprite2D>> AttackEffect;  // each with an animator of its own
  float AttackCoolDownTime = 1;       // seconds of a cycle

  void SetIdle() override;
  void SetDestory() override;
  void SetInUpdate() override;
  void onStep() override;
  virtual void SetAttack();  // starts a cycle unless one runs

 protected:
  void NextAttck();
  void PlayAttackEffects();
  void EndAttack();
  void OnAttackFrame();  // an attack picture reaches its event

  bool inAttack = false;
  float time = 0;  // of the running cycle
  DESCRIBED(TowerAnim)
};
