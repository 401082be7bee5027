/*
 * Ties a moving part to the looks of a storage: work starts it, idling stops it, and ruin or
 * upgrade hides its whole node.
 */
#include "game/animation/MineAnim.h"

#include "engine/anim/SpriteAnimator.h"
#include "engine/object/Node.h"

DESCRIBE(MineAnim, StorageAnim) { PARTS(WorkObject); }

void MineAnim::SetIdle() {
  StorageAnim::SetIdle();
  if (WorkObject) WorkObject->stop();
}

void MineAnim::SetDestory() {
  if (WorkObject) WorkObject->node().active(false);
  StorageAnim::SetDestory();
}

void MineAnim::SetInUpdate() {
  if (WorkObject) WorkObject->node().active(false);
  StorageAnim::SetInUpdate();
}

void MineAnim::SetWork() {
  // Calls the storage's version because this class's own SetIdle would stop the part.
  StorageAnim::SetIdle();
  if (WorkObject) WorkObject->play();
}
