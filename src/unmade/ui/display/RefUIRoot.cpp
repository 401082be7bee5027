/*
 * Recomputes the root's scale each frame from the shape of the display, and sets it only when it
 * differs.
 */
#include "unmade/ui/display/RefUIRoot.h"

#include "engine/draw/Display.h"
#include "engine/object/Node.h"

DESCRIBE(RefUIRoot, UiRoot) { PARTS(refRatio, scaleRatio); }

void RefUIRoot::onFrame() {
  if (activeHeight < 1) return;
  const Vec2 screen = Display::size();
  const float aspect = screen.x / screen.y;
  float scale = 2 / activeHeight;
  if (aspect > refRatio) scale *= std::min(aspect, scaleRatio) / refRatio;
  // With the default ratios, an activeHeight of 1000 and an aspect of 2, scale is 0.002 * 1.5 /
  // 1.333333 = 0.00225, and x is stretched to 0.00225 * 2 / 1.5 = 0.003.
  const Vec3 wanted(aspect > scaleRatio ? scale * aspect / scaleRatio : scale, scale, scale);
  if (node().localScale() != wanted) node().localScale(wanted);
}
