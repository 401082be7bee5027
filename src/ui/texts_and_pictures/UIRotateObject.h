// Turns by the player's finger.
#pragma once

#include "engine/object/Component.h"

class Node;

class UIRotateObject : public Component {
 public:
  Ref<Node> target;
  Vec3 scale = Vec3::one();  // degrees a pixel about each axis

  void OnDrag(Vec2 delta);
  DESCRIBED(UIRotateObject)
};
