// Plays its pictures once and then lets go of what it floats above.
#pragma once

#include "engine/widgets/Image.h"

class QELObjectUI;

class UISpriteAnimationEx : public FrameAnimation {
 public:
  Ref<QELObjectUI> owner() const { return mOwner; }
  void RegisterOwner(QELObjectUI* owner);
  void restart();
  void onLateFrame() override;

 private:
  Ref<QELObjectUI> mOwner;
  float mDelta = 0;  // seconds that the present picture is shown
  DESCRIBED(UISpriteAnimationEx)
};
