/*
 * Shows a bar of sprites for about two seconds after each new value and then hides its node; a
 * second component gives its node the camera's rotation after a move.
 */
#include "ui/above_objects/HpBar.h"

#include "engine/camera/Camera.h"
#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/scenes/QELCamera.h"

DESCRIBE(HpBar, Component) { PARTS(HP_Cover); }

void HpBar::SetValue(float persent) {
  // A value of 25 gives an x scale of 0.25, a quarter of the full one.
  HP_Cover->scale = {persent / 100, 1, 1};
  node().active(true);
  dissaperTime = 0;
}

void HpBar::onStart() { node().active(false); }

void HpBar::onFrame() {
  dissaperTime += Clock::frameTime();
  if (dissaperTime > 2) node().active(false);
}

void LookAtCamera::onStep() {
  const Vec3 place = node().position();
  const QELCamera* const view = QELCamera::instance();
  if (place == mPrePos || !view || !view->camera()) return;
  node().rotation(view->camera()->node().rotation());
  mPrePos = place;
}

DESCRIBE(LookAtCamera, Component) {}
