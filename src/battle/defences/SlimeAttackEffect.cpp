/*
 * Plays the splash once for AnimTime seconds and then exits, while the lasting slime runs until
 * Stop.
 */
#include "battle/defences/SlimeAttackEffect.h"

#include "engine/anim/SpriteAnimator.h"
#include "engine/object/Node.h"

DESCRIBE(SlimeAttackEffect, AEffect) { PARTS(AnimSlime, AnimTime); }

void SlimeAttackEffect::Play() {
  Play(AnimSlime, false, AnimTime, {this, &SlimeAttackEffect::Exit});
}

DESCRIBE(SlimeDebuffEffect, AEffect) {}

void SlimeDebuffEffect::Play() {
  const Node* picture = node().child(0);
  // Looked up on the first Play and kept for later ones.
  if (!mQk2dAnimator && picture) mQk2dAnimator = picture->get<SpriteAnimator>();
  if (mQk2dAnimator) mQk2dAnimator->play();
}

void SlimeDebuffEffect::Stop() { Exit(); }
