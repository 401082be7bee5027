// Leads a number or a vector from one value to another and tells each step. It belongs to nobody
// and runs to its end unless it is stopped or its target is destroyed.
#pragma once

#include "engine/lang/Delegate.h"
#include "engine/lang/Vector.h"

// The codes are fixed: scripts name an easing by its number.
enum class Ease : int {
  Default,  // starts fast and slows down
  Linear,
  InSine,
  OutSine,
  InOutSine,
  InQuad,
  OutQuad,
  InOutQuad,
  InCubic,
  OutCubic,
  InOutCubic,
  InQuart,
  OutQuart,
  InOutQuart,
  InQuint,
  OutQuint,
  InOutQuint,
  InExpo,
  OutExpo,
  InOutExpo,
  InCirc,
  OutCirc,
  InOutCirc,
  InElastic,
  OutElastic,
  InOutElastic,
  InBack,
  OutBack,
  InOutBack,
  InBounce,
  OutBounce,
  InOutBounce,
  Flash,  // to the end, back, and to the end again
  InFlash,
  OutFlash,
  InOutFlash,
};
// The share of the way for a share of the time, both from 0 to 1; some forms swing past the ends.
float ease(Ease ease, float share);

class ValueTween {
 public:
  static std::shared_ptr<ValueTween> begin(float from, float to, float seconds,
                                           Delegate<void(float)> step);
  static std::shared_ptr<ValueTween> begin(Vec2 from, Vec2 to, float seconds,
                                           Delegate<void(Vec2)> step);
  static std::shared_ptr<ValueTween> begin(Vec3 from, Vec3 to, float seconds,
                                           Delegate<void(Vec3)> step);

  Ease ease = Ease::Default;
  float delay = 0;
  int loops = 1;              // below 0 without end
  bool backAndForth = false;  // every second loop runs backwards
  Ref<Object> target;         // the tween ends with it, once one is set
  Action completed;

  void stop();  // without the completion call
  bool running() const { return running_; }

  // Moves all tweens on; the frame loop calls it.
  static void advance();

 private:
  ValueTween() = default;
  void move(float seconds);

  Vec3 from_, to_;
  float duration_ = 0, time_ = 0;
  Delegate<void(Vec3)> step_;
  bool running_ = true;
  double begun_ = 0;  // the frame in which it began: there it shows its start
  DESCRIBED(ValueTween)
};
