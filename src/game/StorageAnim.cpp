/*
 * Describes StorageAnim as an ObjectAnim with the part StorageNumObject; its two animator getters
 * give a Ref, the setters return nothing.
 */
#include "game/StorageAnim.h"

DESCRIBE(StorageAnim, ObjectAnim) { PARTS(StorageNumObject); }

void StorageAnim::SetStorageLevel(int /*storageLevel*/) { NOT_BUILT(); }

void StorageAnim::SetIdle() { NOT_BUILT(); }

void StorageAnim::SetDestory() { NOT_BUILT(); }

void StorageAnim::SetInUpdate() { NOT_BUILT(); }

Ref<SpriteAnimator> StorageAnim::NumAnimator() { NOT_BUILT(); }

Ref<SpriteAnimator> StorageAnim::GetAnimatorFromSprite(Sprite2D* /*sprite*/) { NOT_BUILT(); }
