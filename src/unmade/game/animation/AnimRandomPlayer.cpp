/*
 * Keeps itself going without a frame method: the end of a clip starts a routine that waits and
 * then plays the next.
 */
#include "unmade/game/animation/AnimRandomPlayer.h"

#include "engine/anim/SpriteAnimator.h"
#include "engine/time/Routine.h"

DESCRIBE(AnimRandomPlayer, Component) { PARTS(animSprite, clipName, waitTime); }

void AnimRandomPlayer::onWake() {
  // Hooked up before the first clip starts, so that its end is not missed.
  animSprite->completed = {this, &AnimRandomPlayer::OnCompleted};
  PlayRandom();
}

void AnimRandomPlayer::PlayRandom() {
  // With no clips the cycle never begins.
  if (clipName.empty()) return;
  animSprite->play(clipName[Random::below(0, clipName.size())]);
  animSprite->wrap = Wrap::Once;
}

void AnimRandomPlayer::OnCompleted() { run(PlayLater()); }

Routine AnimRandomPlayer::PlayLater() {
  co_await seconds(waitTime);
  PlayRandom();
}
