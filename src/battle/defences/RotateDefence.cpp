/*
 * Keeps the turning part of a tower pointed at its target, both while the attack state runs and
 * right before a shot leaves. The two towers below add only the achievements that their upgrades
 * count for.
 */
#include "battle/defences/RotateDefence.h"

#include "battle/defences/BallistaAnim.h"
#include "engine/object/Node.h"
#include "game/player/PlayerManager.h"

DESCRIBE(RotateDefence, Defence) {}

// Needs a target, and an animation that is a BallistaAnim: the cast to a reference throws on
// another type.
void RotateDefence::FaceTarget() {
  const Vec3 way = target()->node().position() - node().position();
  dynamic_cast<BallistaAnim&>(*mAnim).SetDirect(way);
}

void RotateDefence::StateAttack() {
  Defence::StateAttack();
  // Checked after the base call, which may have dropped the target.
  if (target() && HasShots()) FaceTarget();
}

void RotateDefence::AttackDelegate() {
  if (!target()) return;
  FaceTarget();
  Defence::AttackDelegate();
}

DESCRIBE(BallistaTower, RotateDefence) {}

void BallistaTower::CompleteUpgrade() {
  RotateDefence::CompleteUpgrade();
  PlayerManager& players = *PlayerManager::instance();
  players.UpdateRecAchievements({42, 52, 61, 70}, {1, 1, 1, 1}, objectID);
  if (mLevel == 1) players.UpdateRecAchievements({10}, false);
}

DESCRIBE(VulcanStatue, RotateDefence) {}

void VulcanStatue::CompleteUpgrade() {
  RotateDefence::CompleteUpgrade();
  PlayerManager::instance()->UpdateRecAchievements({48, 63}, {1, 1}, objectID);
}
