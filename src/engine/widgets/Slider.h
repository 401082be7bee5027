// A bar that shows, and if it has a collider sets, a value from 0 to 1.
#pragma once

#include "engine/widgets/Image.h"

class Slider : public Component {
 public:
  Ref<Image> foreground;  // filled up to the value
  Ref<Node> thumb;
  int steps = 0;  // between 0 and 1; 0 lets it stand anywhere
  Event<float> changed;
  float value() const { return value_; }
  void value(float value);  // held to 0..1; not a number is 0
  void onStart() override;
  void OnPress(bool down);
  void OnDrag(Vec2 pixels);

 private:
  void show();
  void follow();  // the pointer
  std::pair<Vec3, Vec3> track() const;

  float value_ = 1;
  DESCRIBED(Slider)
};
