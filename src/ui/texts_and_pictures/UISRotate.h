// Turns by itself, or by the player's finger.
#pragma once

#include "engine/object/Component.h"

class Node;

// Nothing makes one here.
class UISRotate : public Component {
 public:
  float m_Speed = 1;
  Vec3 scale{0, 0, 1};  // degrees a second about each axis

  void onFrame() override;
  DESCRIBED(UISRotate)
};

class UIRotateObject : public Component {
 public:
  Ref<Node> target;
  Vec3 scale = Vec3::one();  // degrees a pixel about each axis

  void OnDrag(Vec2 delta);
  DESCRIBED(UIRotateObject)
};
