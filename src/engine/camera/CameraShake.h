// Shakes the picture of the nearest camera above. The camera itself keeps its place, so that moving
// it meanwhile does no harm.
#pragma once

#include "engine/camera/Camera.h"
#include "engine/time/Routine.h"

class CameraShake : public Component {
 public:
  float strength = 0.25f;  // of the first swing, in world units; the others fade out
  int swings = 10;

  bool shaking() const { return shaking_; }
  Routine shake(int times = -1);  // so many swings; -1 for the usual number

  void onDisable() override;

 private:
  bool shaking_ = false;
  DESCRIBED(CameraShake)
};
