// Writes frames a second into a label, once a second.
#pragma once

#include "engine/object/Component.h"

class Label;

class ShowFPS : public Component {
 public:
  Ref<Label> label;
  float updateInterval = 1;

  void onStart() override;
  void onFrame() override;

 private:
  double lastInterval = 0;  // real time at which it began
  int frames = 0;
  DESCRIBED(ShowFPS)
};
