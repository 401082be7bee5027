/*
 * Moves running tweens from one shared list and turns elapsed time into eased values. The scalar
 * and Vec2 forms of begin wrap their step and pass on to the Vec3 form, which registers the tween.
 * Each call of advance has move work out the round and the share, ease it and hand the value to
 * the step. Stopping just clears a flag; the sweep at the end of advance then drops the tween and
 * its callbacks. Easing, delay and loops are read on each move, so they can be set on the tween
 * that begin returns.
 */
#include "engine/anim/ValueTween.h"

#include "engine/time/Clock.h"

DESCRIBE_ENUM(Ease) {
  MEMBERS(Default, Linear, InSine, OutSine, InOutSine, InQuad, OutQuad, InOutQuad, InCubic,
          OutCubic, InOutCubic, InQuart, OutQuart, InOutQuart, InQuint, OutQuint, InOutQuint,
          InExpo, OutExpo, InOutExpo, InCirc, OutCirc, InOutCirc, InElastic, OutElastic,
          InOutElastic, InBack, OutBack, InOutBack, InBounce, OutBounce, InOutBounce, Flash,
          InFlash, OutFlash, InOutFlash);
}
DESCRIBE(ValueTween) {}

namespace {

// The ten families in the order of their codes, each as it eases in.
constexpr std::array<float (*)(float), 10> easeIn = {
    [](float t) { return 1 - num::cos(t * num::pi / 2); },
    [](float t) { return t * t; },
    [](float t) { return t * t * t; },
    [](float t) { return t * t * t * t; },
    [](float t) { return t * t * t * t * t; },
    [](float t) { return t <= 0 ? 0 : num::pow(2, 10 * (t - 1)); },
    [](float t) { return 1 - std::sqrt(1 - t * t); },
    [](float t) {
      return t <= 0 ? 0 : -num::pow(2, 10 * (t - 1)) * num::sin((t - 1.075f) * num::pi / 0.15f);
    },
    [](float t) { return t * t * (2.70158f * t - 1.70158f); },
    [](float t) {
      // Seen from the end four arcs, each half as wide as the one before.
      const float left = (1 - t) * 2.75f;
      // The arcs are centred on 0, 1.5, 2.25 and 2.625 with half widths 1, 0.5, 0.25 and 0.125, so
      // they meet at 1, 2 and 2.5. At t = 0.5, left is 1.375 and lies in the second arc: 0.25 -
      // 0.015625 = 0.234375.
      float middle = 0, half = 1;
      for (; left > middle + half && half > 0.125f; half /= 2) middle += 1.5f * half;
      return half * half - (left - middle) * (left - middle);
    },
};

// To the end, back, and to the end again; a weight holds the swing back at one end or both.
float flash(Ease form, float t) {
  // At t = 0.5 the swing is 1.5 and the value 0.5, weighted to 0.25 for in and 0.75 for out.
  // InOutFlash joins there without a jump, as both of its halves give 0.5.
  const float swing = 3 * t, value = swing < 1 ? swing : swing < 2 ? 2 - swing : swing - 2;
  const float in = value * t, out = 1 - (1 - value) * (1 - t);
  switch (form) {
    case Ease::InFlash:
      return in;
    case Ease::OutFlash:
      return out;
    case Ease::InOutFlash:
      return t < 0.5f ? 2 * in : 2 * out - 1;
    default:
      return value;
  }
}

Static<std::vector<std::shared_ptr<ValueTween>>> tweens_;

}  // namespace

float ease(Ease form, float t) {
  // The ends are settled here, so the curves below get a t strictly between 0 and 1.
  if (t <= 0 || t >= 1 || form == Ease::Linear) return num::clamp(t, 0.0f, 1.0f);
  if (form >= Ease::Flash) return flash(form, t);
  // From InSine on, each family has three codes: in, out, and both. OutCubic is 9, less 2 makes 7:
  // family 7 / 3 = 2, the cubic one, and form 7 % 3 = 1, out.
  const int code = static_cast<int>(form == Ease::Default ? Ease::OutQuad : form) -
                   static_cast<int>(Ease::InSine);
  const auto in = easeIn[static_cast<std::size_t>(code / 3)];
  switch (code % 3) {
    case 0:
      return in(t);
    case 1:
      return 1 - in(1 - t);
    default:
      return t < 0.5f ? in(2 * t) / 2 : 1 - in(2 - 2 * t) / 2;
  }
}

std::shared_ptr<ValueTween> ValueTween::begin(Vec3 from, Vec3 to, float seconds,
                                              Delegate<void(Vec3)> step) {
  const std::shared_ptr<ValueTween> made(new ValueTween);
  made->from_ = from;
  made->to_ = to;
  made->duration_ = seconds;
  made->step_ = std::move(step);
  made->begun_ = Clock::realNow();
  tweens_->push_back(made);
  return made;
}

std::shared_ptr<ValueTween> ValueTween::begin(Vec2 from, Vec2 to, float seconds,
                                              Delegate<void(Vec2)> step) {
  // The wrapping lambda is given the owner of the original step, so that the stored delegate still
  // names it.
  const Owner owner = step.owner();
  return begin(Vec3(from), Vec3(to), seconds, {owner, [step](Vec3 value) { step(value.xy()); }});
}

std::shared_ptr<ValueTween> ValueTween::begin(float from, float to, float seconds,
                                              Delegate<void(float)> step) {
  const Owner owner = step.owner();
  return begin(Vec3(from, 0), Vec3(to, 0), seconds, {owner, [step](Vec3 value) { step(value.x); }});
}

void ValueTween::stop() { running_ = false; }

void ValueTween::advance() {
  // A step may begin another tween, and push_back could then invalidate a loop over the list
  // itself. Newcomers wait for the next advance.
  const std::vector<std::shared_ptr<ValueTween>> present = *tweens_;
  for (const auto& tween : present) {
    if (!tween->running_) continue;
    guarded("a value tween",
            [&] { tween->move(tween->begun_ == Clock::realNow() ? 0 : Clock::frameTime()); });
  }
  std::erase_if(*tweens_, [](const auto& tween) {
    if (tween->running_) return false;
    tween->step_ = nullptr;  // whoever still holds the tween may be held by its callbacks
    tween->completed = nullptr;
    return true;
  });
}

void ValueTween::move(float seconds) {
  // A target that was never set has no life and is ignored; one that is gone ends the tween
  // without completion.
  if (target.life() && !target) return stop();
  time_ += seconds;
  if (time_ < delay) return;
  const int rounds = loops == 0 ? 1 : loops;
  float gone = duration_ > 0 ? (time_ - delay) / duration_ : 1;
  const bool over = rounds > 0 && gone >= static_cast<float>(rounds);
  int round = num::toInt(gone);
  // A late frame is cut back to the exact end: 2.3 rounds of 2 become round 1 with share 1. With
  // backAndForth that share turns into 0, so the tween finishes where it started.
  if (over) round = rounds - 1, gone = static_cast<float>(rounds);
  float share = gone - static_cast<float>(round);
  if (backAndForth && round % 2 == 1) share = 1 - share;
  // Stopped before the callbacks, so that they already see running() as false.
  if (over) stop();
  share = ::ease(ease, share);
  // The end value is passed as it is, since the sum could miss it by a rounding error.
  guarded("the step of a value tween",
          [&] { step_(share == 1 ? to_ : from_ + (to_ - from_) * share); });
  if (over) std::exchange(completed, nullptr)();
}
