// Fits a picture to the display, once.
#pragma once

#include "engine/object/Component.h"

class UiRoot;

class FullScreenHelper : public Component {
 public:
  enum class ImgMode : int { None = 0, Fullscreen = 1, FixedSize = 2 };

  ImgMode mode = ImgMode::None;

  void SetFullScreenSize();  // covers it
  void SetFixedSize();       // keeps the picture's proportions
  Ref<UiRoot> TopUIRoot();
  Vec3 ActiveSize();  // of the display, in UI units

  void onWake() override;
  void onFrame() override;

 private:
  Ref<UiRoot> mUIRoot;
  bool bNeedUpdate = false;
  DESCRIBED(FullScreenHelper)
};

// Gives the widget beside it the size of its picture.
class PixelPerfecter : public Component {
 public:
  void onStart() override;
  DESCRIBED(PixelPerfecter)
};
