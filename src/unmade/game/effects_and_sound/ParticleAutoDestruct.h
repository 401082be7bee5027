// Of a pooled effect: returns it once its time is over and no particle is left.
#pragma once

#include "engine/object/Component.h"

class Routine;

class ParticleAutoDestruct : public Component {
 public:
  bool OnlyDeactivate = false;
  float time = 1;  // seconds

  void SetDestructTime(float seconds) { time = seconds; }
  void onEnable() override;

 private:
  Routine CheckIfAlive();
  DESCRIBED(ParticleAutoDestruct)
};
