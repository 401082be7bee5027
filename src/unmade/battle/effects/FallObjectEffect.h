// The crash of an object that fell.
#pragma once

#include "engine/object/Component.h"

class FallObjectEffect : public Component {
 public:
  void PlayFallObjectEffect();  // called by an animation
  DESCRIBED(FallObjectEffect)
};
