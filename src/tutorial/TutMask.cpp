/*
 * Places four panels around a rectangular hole, given directly or derived from a collider that
 * another camera may draw.
 */
#include "tutorial/TutMask.h"

#include "engine/camera/Camera.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"

DESCRIBE(TutMask, Component) { PARTS(m_Left, m_Right, m_Top, m_Bottom); }

void TutMask::ShowMask() { node().active(true); }

void TutMask::HideMask() { node().active(false); }

void TutMask::MaskAll() {
  ShowMask();
  // A hole of height 0 lets the upper and lower panels meet, so nothing stays open.
  UpdateMask(0, 0, 1, 0);
}

void TutMask::UpdateMask(float centerX, float centerY, float sizeX, float sizeY) {
  constexpr float overlap = 10, endless = 9999;
  node().localPosition({centerX, centerY, 0});
  m_Left->localPosition({-sizeX / 2, 0, 0});
  m_Right->localPosition({sizeX / 2, 0, 0});
  m_Top->localPosition({0, sizeY / 2, 0});
  m_Bottom->localPosition({0, -sizeY / 2, 0});
  for (const Ref<Node>& panel : {m_Top, m_Bottom}) {
    // The extra width makes these panels reach under the side ones, leaving no gap at the corners.
    panel->localScale({sizeX + overlap, endless, 1});
  }
}

void TutMask::ApplyOperateMask(BoxCollider* collider) {
  const Camera* const from = Camera::drawing(collider->node().layer);
  const Camera* const to = Camera::drawing(node().layer);
  if (!from || !to || !node().parent()) return;
  const auto here = [&](Vec3 point) {
    // The way leads from the target's world to the screen by its own camera, then back through the
    // mask's camera into the space of the mask's parent.
    return node().parent()->toLocal(to->toWorld(from->toScreen(collider->node().toWorld(point))));
  };
  // The hole is a little smaller than the collider: a width of 200 gives 190.
  const Vec3 half = collider->size * (0.95f / 2);
  const Vec3 low = here(collider->center - half), high = here(collider->center + half);
  ShowMask();
  UpdateMask((low.x + high.x) / 2, (low.y + high.y) / 2, std::abs(high.x - low.x),
             std::abs(high.y - low.y));
}

Vec3 TutMask::TransformScale(const Mat4& matrix, Vec3 size) {
  // Subtracting the moved origin leaves the scale without the translation.
  const Vec3 origin = matrix.point({});
  return {(matrix.point({size.x, 0, 0}) - origin).x, (matrix.point({0, size.y, 0}) - origin).y,
          (matrix.point({0, 0, size.z}) - origin).z};
}
