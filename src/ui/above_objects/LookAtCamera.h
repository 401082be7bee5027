// Turns things in the scene towards the camera.
#pragma once

#include "engine/object/Component.h"

class LookAtCamera : public Component {
 public:
  void onStep() override;

 private:
  Vec3 mPrePos;  // it turns only when it has moved
  DESCRIBED(LookAtCamera)
};
