// Scales content of a known size to the display, once.
#pragma once

#include "engine/object/Component.h"

class UiRoot;

namespace ZVTools {

class ZVCustomSizeScaler : public Component {
 public:
  enum class ScaleMode : int {
    None = 0,
    Fullscreen = 1,
    FixedSize = 2,  // covers it and keeps the proportions
    PerfectX = 3,
    PerfectY = 4
  };

  Vec2 nativeSize{1, 1};
  ScaleMode mode = ScaleMode::None;
  bool onlyZoomIn = false;

  void SetPerfectSize();  // by its mode
  void SetFullScreenSize();
  void SetFixedSize();
  void SetFixedX();
  void SetFixedY();
  Ref<UiRoot> TopUIRoot();
  Vec3 ActiveSize();  // of the display, in UI units

  void onStart() override;

 private:
  void Scale(float factor);

  Ref<UiRoot> mUIRoot;
  bool mUseForSelf = false;  // its own node carries a widget
  DESCRIBED(ZVCustomSizeScaler)
};

}  // namespace ZVTools
