/*
 * Runs the attack cycle of a tower on the fixed steps. SetAttack starts a cycle, the shot leaves
 * through attackActionDelegate, and when the time is up attackCompleteDelegate says whether
 * another cycle follows. Idle, destroyed and upgrading states end the attack before they show
 * their own pictures.
 */
#include "battle/defences/TowerAnim.h"

#include "engine/anim/SpriteAnimator.h"
#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"

DESCRIBE(TowerAnim, ObjectAnim) { PARTS(AttackEffect, AttackCoolDownTime); }

void TowerAnim::SetIdle() {
  EndAttack();
  ObjectAnim::SetIdle();
}

void TowerAnim::SetDestory() {
  EndAttack();
  ObjectAnim::SetDestory();
}

void TowerAnim::SetInUpdate() {
  EndAttack();
  ObjectAnim::SetInUpdate();
}

void TowerAnim::EndAttack() {
  for (const Ref<Sprite2D>& sprite : AttackEffect) {
    if (const auto animator = GetAnimatorBySprite(sprite)) animator->stop();
    if (sprite) sprite->node().active(false);
  }
  // OnAttackFrame checks this, so a frame event that comes late fires no shot.
  inAttack = false;
}

void TowerAnim::SetAttack() {
  if (inAttack) return;
  inAttack = true;
  Show(IdleEffectList, false);
  NextAttck();
  time = 0;
}

// The callbacks may end this attack and begin another one.
void TowerAnim::onStep() {
  if (!inAttack) return;
  time += Clock::stepTime();
  if (time <= AttackCoolDownTime) return;
  if (!attackCompleteDelegate()) NextAttck();
  // The excess is dropped: with a cycle of 1 second and steps of 0.3 it ends at 1.2, and the next
  // one counts from 0.
  time = 0;
}

void TowerAnim::NextAttck() {
  // Without pictures there is no marked frame to wait for, so the shot leaves at the start of the
  // cycle.
  if (AttackEffect.empty()) {
    attackActionDelegate();
  } else {
    PlayAttackEffects();
  }
}

// Each clip lasts one cycle; the shot leaves on its marked frame.
void TowerAnim::PlayAttackEffects() {
  for (const Ref<Sprite2D>& sprite : AttackEffect) {
    sprite->node().active(true);
    const Ref<SpriteAnimator> animator = GetAnimatorBySprite(sprite);
    // Set on each sprite's animator, so two sprites with a marked frame give two shots a cycle.
    animator->event = {this, &TowerAnim::OnAttackFrame};
    animator->stop();
    animator->play();
    animator->wrap = Wrap::Once;
    // Fits the clip to the cycle: 12 frames in 2 seconds play at 6 frames a second.
    animator->rate = static_cast<float>(animator->frameCount()) / AttackCoolDownTime;
  }
}

void TowerAnim::OnAttackFrame() {
  if (inAttack) attackActionDelegate();
}
