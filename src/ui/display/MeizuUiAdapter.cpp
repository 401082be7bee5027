/*
 * Reads the device orientation at intervals and turns the node to match: a quarter turn at 0.8
 * scale in portrait, upright at full size in landscape.
 */
#include "ui/display/MeizuUiAdapter.h"

#include "engine/device/DeviceInfo.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"

namespace QuvUI {

DESCRIBE(MeizuUiAdapter, Component) {}

void MeizuUiAdapter::onFrame() {
  mElapseTime += Clock::frameTime();
  if (mElapseTime < 0.5f) return;
  // Starts again from zero: with frames of 0.2 seconds, it checks every 0.6.
  mElapseTime = 0;
  switch (DeviceInfo::get().orientation) {
    case DeviceOrientation::Portrait:
    case DeviceOrientation::PortraitUpsideDown:
      node().localAngles({0, 0, 90});
      node().localScale({0.8f, 0.8f, 1});
      break;
    case DeviceOrientation::LandscapeLeft:
    case DeviceOrientation::LandscapeRight:
      node().localAngles({});
      node().localScale(Vec3::one());
      break;
    // Other readings keep the last turn.
    default:
      break;
  }
}

}  // namespace QuvUI
