/*
 * Picks the frame that shows how full a storage is and hides that sprite during upgrades and in
 * ruin. The level is remembered even without an animator, so SetIdle can apply it again.
 */
#include "game/animation/StorageAnim.h"

#include "engine/anim/SpriteAnimator.h"
#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"

DESCRIBE(StorageAnim, ObjectAnim) { PARTS(StorageNumObject); }

void StorageAnim::SetStorageLevel(int storageLevel) {
  StorageLevel = storageLevel;
  if (const auto animator = NumAnimator()) animator->frame(storageLevel);
}

void StorageAnim::SetIdle() {
  ObjectAnim::SetIdle();
  SetStorageLevel(StorageLevel);
}

void StorageAnim::SetDestory() {
  Show({StorageNumObject}, false);
  ObjectAnim::SetDestory();
}

void StorageAnim::SetInUpdate() {
  Show({StorageNumObject}, false);
  ObjectAnim::SetInUpdate();
}

Ref<SpriteAnimator> StorageAnim::NumAnimator() {
  // Searched for until found, then kept, even if StorageNumObject is changed afterwards.
  if (!mNumAnim) mNumAnim = GetAnimatorFromSprite(StorageNumObject);
  return mNumAnim;
}

Ref<SpriteAnimator> StorageAnim::GetAnimatorFromSprite(Sprite2D* sprite) {
  return sprite ? sprite->get<SpriteAnimator>() : nullptr;
}
