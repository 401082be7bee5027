/*
 * Scales the node of a widget tree to the screen. Each frame fitWidth() sets activeHeight, from
 * which the node's scale follows.
 */
#include "engine/widgets/UiRoot.h"

#include "engine/input/Input.h"
#include "engine/object/Node.h"

DESCRIBE(UiRoot, Component) { FIELDS(activeHeight, leastWidth); }

float UiRoot::unitsPerPixel() const {
  const float height = Input::screenSize().y;
  // With 640 units on 1280 pixels this is 0.5.
  return height > 0 ? activeHeight / height : 1;
}

Vec2 UiRoot::size() const { return {unitsPerPixel() * Input::screenSize().x, activeHeight}; }

float UiRoot::unitsPerPixel(const Node& node) {
  const UiRoot* root = node.nearestAbove<UiRoot>();
  return root ? root->unitsPerPixel() : 1;
}

void UiRoot::onWake() {
  // Must be saved before fitWidth() raises activeHeight, or the height could not come down again
  // on a wider screen.
  usualHeight_ = activeHeight;
  onFrame();
}

void UiRoot::fitWidth() {
  const Vec2 screen = Input::screenSize();
  // With 960 units wanted on 1000 by 1500 pixels the height becomes 1440; on 1500 by 1000 a usual
  // 640 stays.
  if (leastWidth > 0 && screen.x > 0)
    activeHeight = std::max(usualHeight_, leastWidth * screen.y / screen.x);
}

void UiRoot::onFrame() {
  fitWidth();
  // The camera of a widget tree shows 2 world units in its height.
  const Vec3 scale = Vec3::one() * (activeHeight > 0 ? 2 / activeHeight : 0);
  if (node().localScale() != scale) node().localScale(scale);
}
