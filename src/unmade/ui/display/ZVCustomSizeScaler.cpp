/*
 * Scales a node at its start so that content of nativeSize suits the display in the way its mode
 * asks for. SetPerfectSize first notes whether the node itself carries a widget, and the other
 * methods rely on that: with a widget the scale is the final size, without one it is a factor.
 * They should therefore not be called before it.
 */
#include "unmade/ui/display/ZVCustomSizeScaler.h"

#include "engine/object/Node.h"
#include "engine/widgets/UiRoot.h"
#include "engine/widgets/Widget.h"

namespace ZVTools {

DESCRIBE(ZVCustomSizeScaler, Component) { PARTS(nativeSize, mode, onlyZoomIn); }

void ZVCustomSizeScaler::SetPerfectSize() {
  mUseForSelf = get<Widget>() != nullptr;
  switch (mode) {
    case ScaleMode::None:
      return;
    case ScaleMode::Fullscreen:
      return SetFullScreenSize();
    case ScaleMode::FixedSize:
      return SetFixedSize();
    case ScaleMode::PerfectX:
      return SetFixedX();
    case ScaleMode::PerfectY:
      return SetFixedY();
  }
}

void ZVCustomSizeScaler::SetFullScreenSize() {
  const Vec3 size = ActiveSize();
  node().localScale(mUseForSelf ? Vec3(size.x, size.y, 0)
                                : Vec3(size.x / nativeSize.x, size.y / nativeSize.y, 1));
}

void ZVCustomSizeScaler::SetFixedSize() {
  const Vec3 size = ActiveSize();
  // The larger factor leaves no gap: 1000 by 500 on a display of 1200 by 800 gives max(1.2, 1.6) =
  // 1.6, so 1600 by 800.
  Scale(std::max(size.x / nativeSize.x, size.y / nativeSize.y));
}

void ZVCustomSizeScaler::SetFixedX() { Scale(ActiveSize().x / nativeSize.x); }

void ZVCustomSizeScaler::SetFixedY() { Scale(ActiveSize().y / nativeSize.y); }

void ZVCustomSizeScaler::Scale(float factor) {
  // With this set, a factor of 0.8 is raised to 1, so content is not shrunk here.
  if (onlyZoomIn) factor = std::max(factor, 1.0f);
  node().localScale(mUseForSelf ? Vec3(nativeSize.x * factor, nativeSize.y * factor, 0)
                                : Vec3(factor, factor, 1));
}

Ref<UiRoot> ZVCustomSizeScaler::TopUIRoot() {
  if (!mUIRoot) mUIRoot = node().nearestAbove<UiRoot>();
  return mUIRoot;
}

Vec3 ZVCustomSizeScaler::ActiveSize() {
  const Vec2 size = TopUIRoot() ? mUIRoot->size() : Vec2(1, 1);
  return {size.x, size.y, 1};
}

void ZVCustomSizeScaler::onStart() { SetPerfectSize(); }

DESCRIBE_ENUM(ZVCustomSizeScaler::ScaleMode) {
  MEMBERS(None, Fullscreen, FixedSize, PerfectX, PerfectY);
}

}  // namespace ZVTools
