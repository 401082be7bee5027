// A storage that shows how full it is.
#pragma once

#include "game/animation/ObjectAnim.h"

class Sprite2D;
class SpriteAnimator;

class StorageAnim : public ObjectAnim {
 public:
  Ref<Sprite2D> StorageNumObject;  // one frame for each step

  int storageLevel() const { return StorageLevel; }  // 0 to 2
  void SetStorageLevel(int storageLevel);
  void SetIdle() override;
  void SetDestory() override;
  void SetInUpdate() override;
  Ref<SpriteAnimator> NumAnimator();
  static Ref<SpriteAnimator> GetAnimatorFromSprite(Sprite2D* sprite);

 private:
  int StorageLevel = 0;
  Ref<SpriteAnimator> mNumAnim;
  DESCRIBED(StorageAnim)
};
