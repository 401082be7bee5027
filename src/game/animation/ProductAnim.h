// Buildings that show when they are at work.
#pragma once

#include "game/animation/ObjectAnim.h"

class ProductAnim : public ObjectAnim {
 public:
  Ref<Sprite2D> ProductEffect;

  void SetIdle() override;
  void SetDestory() override;
  void SetInUpdate() override;
  void SetProdect();
  DESCRIBED(ProductAnim)
};

class BlackIronAnim : public ProductAnim {
 public:
  Ref<SpriteAnimator> AutoAnim;  // may be none

  void AutoPlay();  // from now on
  DESCRIBED(BlackIronAnim)
};
