// Turns by itself.
#pragma once

#include "engine/object/Component.h"

class UISRotate : public Component {
 public:
  float m_Speed = 1;
  Vec3 scale{0, 0, 1};  // degrees a second about each axis

  void onFrame() override;
  DESCRIBED(UISRotate)
};
