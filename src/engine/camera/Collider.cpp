/*
 * Finds the enabled boxes that a ray meets. castRayThrough brings the direction to unit length,
 * passes over boxes that are gone or off the mask, and asks entry how far along the ray each is
 * met; castRay takes the first of the sorted hits.
 */
#include "engine/camera/Collider.h"

#include "engine/camera/Layers.h"
#include "engine/object/Node.h"
#include "engine/widgets/Widget.h"

DESCRIBE(BoxCollider, Component) { FIELDS(center, size); }

namespace {

Static<std::vector<Ref<BoxCollider>>> boxes_;

// Where a ray enters a box: a share of the given length, or nothing.
std::optional<float> entry(const BoxCollider& box, const Ray& ray, float length) {
  // In the box's own space its sides lie along the axes, however the node is turned or scaled.
  // Shares of the way stay the same there, so the result needs no conversion back.
  const Mat4 toLocal = box.node().toWorld().inverse();
  const Vec3 start = toLocal.point(ray.origin) - box.center;
  const Vec3 way = toLocal.direction(ray.direction * length);
  if (way.x == 0 && way.y == 0 && way.z == 0) return std::nullopt;  // squeezed to nothing
  // Each axis narrows the part of the way that is inside. With half = 0.5, from = -2 and by = 10
  // it is 0.15 to 0.25. A start within the box leaves in at 0.
  float in = 0, out = 1;
  for (float Vec3::*axis : {&Vec3::x, &Vec3::y, &Vec3::z}) {
    const float half = std::fabs(box.size.*axis) / 2, from = start.*axis, by = way.*axis;
    if (by == 0) {
      // A ray parallel to these sides never crosses them, so it must already run between them.
      if (std::fabs(from) > half) return std::nullopt;
      continue;
    }
    const float a = (-half - from) / by, b = (half - from) / by;
    in = std::max(in, std::min(a, b));
    out = std::min(out, std::max(a, b));
  }
  return in <= out ? std::optional(in) : std::nullopt;
}

}  // namespace

const std::vector<Ref<BoxCollider>>& BoxCollider::allRunning() { return *boxes_; }
void BoxCollider::onEnable() { boxes_->push_back(this); }
// One that is being destroyed equals all those that are gone.
void BoxCollider::onDisable() { std::erase(*boxes_, Ref<BoxCollider>(this)); }

std::vector<RayHit> castRayThrough(const Ray& ray, float length, unsigned layerMask) {
  const Ray unit{ray.origin, ray.direction.unit()};
  std::vector<RayHit> hits;
  for (const Ref<BoxCollider>& box : *boxes_) {
    if (!box || !(layerMask & Layers::mask(box->node().layer))) continue;
    if (const auto share = entry(*box, unit, length))
      hits.push_back({unit.origin + unit.direction * (*share * length), *share * length, box});
  }
  std::ranges::stable_sort(hits, {}, &RayHit::distance);
  return hits;
}

bool castRay(const Ray& ray, float length, unsigned layerMask, RayHit& hit) {
  const std::vector<RayHit> hits = castRayThrough(ray, length, layerMask);
  // Without a hit the caller's value stays untouched.
  if (!hits.empty()) hit = hits.front();
  return !hits.empty();
}

BoxCollider* BoxCollider::fit(Node& node) {
  const Bounds content = Widget::boundsBelow(node);
  auto* const box = node.getOrAdd<BoxCollider>();
  box->center = content.center();
  box->size = content.size();
  return box;
}
