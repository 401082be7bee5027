// Darkens the screen except for a rectangle: four panels stand around the mask's origin, each
// reaching outward from its own place.
#pragma once

#include "engine/object/Component.h"

class BoxCollider;

class TutMask : public Component {
 public:
  Ref<Node> m_Left, m_Right, m_Top, m_Bottom;

  void ShowMask();
  void HideMask();
  void MaskAll();
  // Centre and size of the hole, as the UI's camera sees them.
  void UpdateMask(float centerX, float centerY, float sizeX, float sizeY);
  void ApplyOperateMask(BoxCollider* collider);  // a hole around its widget

  static Vec3 TransformScale(const Mat4& matrix, Vec3 size);  // without rotation
  DESCRIBED(TutMask)
};
