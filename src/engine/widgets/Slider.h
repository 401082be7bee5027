// A bar that shows, and if it has a collider sets, a value from 0 to 1.
#pragma once

#include "engine/widgets/Image.h"

class Slider : public Component {
 public:
  Ref<Image> foreground;
  Ref<Node> thumb;
  int steps = 0;  // 0 has no steps
  Event<float> changed;
  float value() const { return value_; }
  void value(float value);  // held to 0..1; not a number is 0
  void OnPress(bool down);
  void OnDrag(Vec2 pixels);

 private:
  float value_ = 1;
  DESCRIBED(Slider)
};
