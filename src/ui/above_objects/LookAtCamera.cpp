/*
 * Gives a node the rotation of the game camera, and again only once the node's position has
 * changed.
 */
#include "ui/above_objects/LookAtCamera.h"

#include "engine/camera/Camera.h"
#include "engine/object/Node.h"
#include "game/scenes/QELCamera.h"

void LookAtCamera::onStep() {
  const Vec3 place = node().position();
  const QELCamera* const view = QELCamera::instance();
  if (place == mPrePos || !view || !view->camera()) return;
  node().rotation(view->camera()->node().rotation());
  // Kept only after a turn, so without a camera the next step tries again.
  mPrePos = place;
}

DESCRIBE(LookAtCamera, Component) {}
