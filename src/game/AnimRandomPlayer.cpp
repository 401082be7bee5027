/*
 * Describes AnimRandomPlayer as a Component with a sprite, a clip name and a wait time as its
 * parts.
 */
#include "game/AnimRandomPlayer.h"

#include "engine/time/Routine.h"

DESCRIBE(AnimRandomPlayer, Component) { PARTS(animSprite, clipName, waitTime); }

void AnimRandomPlayer::onWake() { NOT_BUILT(); }

void AnimRandomPlayer::PlayRandom() { NOT_BUILT(); }

void AnimRandomPlayer::OnCompleted() { NOT_BUILT(); }

Routine AnimRandomPlayer::PlayLater() { NOT_BUILT(); }
