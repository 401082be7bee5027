// Plays one of several clips after another, by chance, with a pause between them.
#pragma once

#include "engine/object/Component.h"

class Routine;
class SpriteAnimator;

class AnimRandomPlayer : public Component {
 public:
  Ref<SpriteAnimator> animSprite;
  Array<std::string> clipName;
  float waitTime = 0;  // seconds

  void onWake() override;

 private:
  void PlayRandom();
  void OnCompleted();
  Routine PlayLater();
  DESCRIBED(AnimRandomPlayer)
};
