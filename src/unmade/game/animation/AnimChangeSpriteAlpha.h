// Lets a clip fade an image, by a number that it can move.
#pragma once

#include "engine/object/Component.h"

class Image;

class AnimChangeSpriteAlpha : public Component {
 public:
  float ratio = 1;

  void onWake() override;
  void onFrame() override;

 private:
  Ref<Image> mSprite;
  float mLastRatio = 1;
  DESCRIBED(AnimChangeSpriteAlpha)
};
