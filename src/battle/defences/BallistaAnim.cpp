#include "battle/defences/BallistaAnim.h"

#include "engine/anim/SpriteAnimator.h"
#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "game/animation/AnimControl.h"

DESCRIBE(BallistaAnim, TowerAnim) { PARTS(attackAnimControl); }

void BallistaAnim::onStart() {
  attackAnimControl->animControlType = AnimationControlType::RandomRound;
}

void BallistaAnim::SetLevel(int level) {
  TowerAnim::SetLevel(level);
  attackAnimControl->LevelChange(level);
}

// The base sets the idle look as it wakes, which may be before the turning part does.
void BallistaAnim::Turn(AnimationType action) {
  if (attackAnimControl) attackAnimControl->ActionChange(action, false);
}

void BallistaAnim::SetIdle() {
  if (attackAnimControl) attackAnimControl->node().active(true);
  Turn(AnimationType::Idle);
  TowerAnim::SetIdle();
}

void BallistaAnim::SetDestory() {
  if (attackAnimControl) attackAnimControl->node().active(false);  // nothing of it is left standing
  TowerAnim::SetDestory();
}

void BallistaAnim::SetInUpdate() {
  Turn(AnimationType::Idle);
  TowerAnim::SetInUpdate();
}

// The turning part has a cycle of its own, and both let shots go, as the template is made.
void BallistaAnim::SetAttack() {
  attackAnimControl->AttackActionCompleteTime = AttackCoolDownTime;
  attackAnimControl->attackActionDelegate = {Owner(this), [this] { attackActionDelegate(); }};
  attackAnimControl->attackCompleteDelegate = {Owner(this), [this] { attackCompleteDelegate(); }};
  Turn(AnimationType::Attack);
  for (const Ref<Sprite2D>& sprite : AttackEffect) sprite->node().active(true);
  TowerAnim::SetAttack();
}

void BallistaAnim::SetDirect(Vec3 direction) {
  attackAnimControl->DirectChange(direction.x, direction.y, direction.z);
}
