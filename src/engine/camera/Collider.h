// Boxes that can be pointed at, and the ray that finds them. There is no other physics.
#pragma once

#include "engine/object/Component.h"

class BoxCollider : public Component {
 public:
  Vec3 center, size{1, 1, 1};  // in the node's own units

  // Adds one that fits the widgets below the node, or fits the present one again.
  static BoxCollider* fit(Node& node);
  // What can be pointed at. References to destroyed ones may be left, and are none.
  static const std::vector<Ref<BoxCollider>>& allRunning();

  void onEnable() override;
  void onDisable() override;
  DESCRIBED(BoxCollider)
};

struct RayHit {
  Vec3 point;
  float distance = 0;
  Ref<BoxCollider> collider;
  Node* node() const { return collider ? &collider->node() : nullptr; }
};

// The nearest running collider on a layer of the mask; false when there is none.
bool castRay(const Ray& ray, float length, unsigned layerMask, RayHit& hit);
// All of them, from near to far.
std::vector<RayHit> castRayThrough(const Ray& ray, float length, unsigned layerMask);
