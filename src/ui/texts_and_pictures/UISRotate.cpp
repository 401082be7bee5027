/*
 * Turns a node a little in each frame, or a target by the sideways part of a drag.
 */
#include "ui/texts_and_pictures/UISRotate.h"

#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"

DESCRIBE(UISRotate, Component) { PARTS(m_Speed, scale); }

void UISRotate::onFrame() {
  // A scale of 90 about z and a speed of 2 make 180 degrees a second.
  const Quat turn = Quat::euler(scale * (m_Speed * Clock::smoothFrameTime()));
  node().localRotation(node().localRotation() * turn);
}

DESCRIBE(UIRotateObject, Component) {
  PARTS(target, scale);
  HANDLERS(OnDrag);
}

// A flat picture stays: turned, it would be seen from its edge.
void UIRotateObject::OnDrag(Vec2 delta) {
  if (!target || target->firstBelow<Sprite2D>(true)) return;
  target->localAngles(target->localAngles() - scale * delta.x);
}
