/*
 * Turns its node a little further each frame, about the node's own axes, by the smoothed frame
 * time.
 */
#include "unmade/ui/texts_and_pictures/UISRotate.h"

#include "engine/object/Node.h"
#include "engine/time/Clock.h"

DESCRIBE(UISRotate, Component) { PARTS(m_Speed, scale); }

void UISRotate::onFrame() {
  const Quat turn = Quat::euler(scale * (m_Speed * Clock::smoothFrameTime()));
  node().localRotation(node().localRotation() * turn);
}
