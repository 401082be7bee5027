/*
 * Describes a scaler by its native size, mode and onlyZoomIn, with one Set method for each of
 * several ways to size.
 */
#include "ui/ZVCustomSizeScaler.h"

namespace ZVTools {

DESCRIBE(ZVCustomSizeScaler, Component) { PARTS(nativeSize, mode, onlyZoomIn); }

void ZVCustomSizeScaler::SetPerfectSize() { NOT_BUILT(); }

void ZVCustomSizeScaler::SetFullScreenSize() { NOT_BUILT(); }

void ZVCustomSizeScaler::SetFixedSize() { NOT_BUILT(); }

void ZVCustomSizeScaler::SetFixedX() { NOT_BUILT(); }

void ZVCustomSizeScaler::SetFixedY() { NOT_BUILT(); }

Ref<UiRoot> ZVCustomSizeScaler::TopUIRoot() { NOT_BUILT(); }

Vec3 ZVCustomSizeScaler::ActiveSize() { NOT_BUILT(); }

void ZVCustomSizeScaler::onStart() { NOT_BUILT(); }

// The same five names, in the same order, describe UITextureHelper::ImgMode; a value of one needs
// a cast to become the other.
DESCRIBE_ENUM(ZVCustomSizeScaler::ScaleMode) {
  MEMBERS(None, Fullscreen, FixedSize, PerfectX, PerfectY);
}

}  // namespace ZVTools
