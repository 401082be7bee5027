/*
 * Plays a value from `from` to `to` over real time. A static begin() finds or adds the node's
 * tween, clears its old settings, enables it and then fills in both ends. While it is enabled,
 * onLateFrame() turns the time into share_, bends that through eased() and hands it to the derived
 * show(), which writes it to the node, widget or panel. Delay and share are counted apart, so
 * forward() and backward() turn a tween round without waiting again.
 */
#include "engine/widgets/Tween.h"

#include "engine/object/Node.h"
#include "engine/widgets/Panel.h"
#include "engine/widgets/Widget.h"

DESCRIBE_ENUM(Tween::Play) { MEMBERS(Once, Loop, PingPong); }

DESCRIBE(Tween, Component) {
  PARTS(duration, delay, easeIn, easeOut, play);
  HANDLERS(forward, backward, reset);
  CLASS_MARK(StepOrder{StepOrder::animation});
}
DESCRIBE(TweenPosition, Tween) { PARTS(from, to); }
DESCRIBE(TweenScale, Tween) { PARTS(from, to); }
DESCRIBE(TweenColor, Tween) { PARTS(from, to); }
DESCRIBE(TweenAlpha, Tween) { PARTS(from, to); }

namespace {

// Ends exactly at `to`: who is told of the end compares with it.
template <class T>
T between(T from, T to, float share) {
  return share >= 1 ? to : T::lerp(from, to, share);
}

}  // namespace

template <class T>
T& Tween::begin(Node& node, float seconds) {
  T& tween = *node.getOrAdd<T>();
  tween.duration = seconds;
  tween.delay = 0;
  tween.easeIn = tween.easeOut = false;
  tween.play = Play::Once;
  // A tween found on the node may still carry the callback of whoever began it last; that one
  // isn't told of the new run.
  tween.finished = nullptr;
  tween.restart();
  tween.forward();
  return tween;
}

void Tween::restart() {
  share_ = waited_ = 0;
  timer_.restart();
}

void Tween::forward() {
  // share_ is kept: a tween that has already ended at 1 ends again in its next frame unless
  // reset() comes first.
  direction_ = 1;
  enabled(true);
}

void Tween::backward() {
  direction_ = -1;
  enabled(true);
}

void Tween::reset() {
  restart();
  show(0);
}

// The time spent disabled must not count as one long step.
void Tween::onEnable() { timer_.restart(); }

void Tween::onLateFrame() {
  float seconds = static_cast<float>(timer_.milliseconds()) / 1000;
  waited_ += seconds;
  if (waited_ < delay) return;
  // Only the part of the frame after the delay moves the share: with a delay of 0.5 and waited_
  // going from 0.48 to 0.53, 0.03 seconds count.
  seconds = std::min(seconds, waited_ - delay);

  share_ += static_cast<float>(direction_) * (duration > 0 ? seconds / duration : 1);
  const bool ended = direction_ > 0 ? share_ >= 1 : share_ <= 0;
  // Keeps what ran over the end: 1.2 goes on at 0.2, and backwards -0.2 at 0.8.
  if (ended && play == Play::Loop) share_ -= std::floor(share_);
  if (ended && play == Play::PingPong) {
    // Mirrors what ran over: 1.2 turns back to 0.8, -0.2 to 0.2. A frame longer than a lap, 2.5,
    // gives -0.5, which the clamp below brings to 0.
    share_ = direction_ > 0 ? 2 - share_ : -share_;
    direction_ = -direction_;
  }
  share_ = num::clamp(share_, 0.0f, 1.0f);
  show(eased());
  if (!ended || play != Play::Once) return;
  // Disabled before the call, so that a callback that starts the tween again isn't undone.
  enabled(false);
  finished(this);
}

float Tween::eased() const {
  // The ends skip the curves, so that rounding can't keep show() from getting exactly 0 or 1.
  if (share_ <= 0 || share_ >= 1) return share_;
  // At a share of 0.25 this gives about 0.15; at 0.5, easeIn alone gives 0.29 and easeOut alone
  // 0.71.
  if (easeIn && easeOut) return (1 - num::cos(share_ * num::pi)) / 2;
  if (easeIn) return 1 - num::cos(share_ * num::pi / 2);
  if (easeOut) return num::sin(share_ * num::pi / 2);
  return share_;
}

TweenPosition& TweenPosition::begin(Node& node, float seconds, Vec3 to) {
  auto& tween = Tween::begin<TweenPosition>(node, seconds);
  tween.from = node.localPosition();
  tween.to = to;
  return tween;
}
void TweenPosition::show(float share) { node().localPosition(between(from, to, share)); }

TweenScale& TweenScale::begin(Node& node, float seconds, Vec3 to) {
  auto& tween = Tween::begin<TweenScale>(node, seconds);
  tween.from = node.localScale();
  tween.to = to;
  return tween;
}
void TweenScale::show(float share) { node().localScale(between(from, to, share)); }

TweenColor& TweenColor::begin(Node& node, float seconds, Color to) {
  auto& tween = Tween::begin<TweenColor>(node, seconds);
  const auto* widget = node.get<Widget>();
  tween.from = widget ? widget->color : to;
  tween.to = to;
  return tween;
}
void TweenColor::show(float share) {
  if (auto* widget = get<Widget>()) widget->color = between(from, to, share);
}

TweenAlpha& TweenAlpha::begin(Node& node, float seconds, float to) {
  auto& tween = Tween::begin<TweenAlpha>(node, seconds);
  const auto* panel = node.get<Panel>();
  const auto* widget = node.get<Widget>();
  // The panel goes before the widget, in the same order as in show(); otherwise the start would be
  // read from one and written to the other.
  tween.from = panel ? panel->alpha : widget ? widget->alpha() : to;
  tween.to = to;
  return tween;
}
void TweenAlpha::show(float share) {
  const float alpha = share >= 1 ? to : num::lerp(from, to, share);
  if (auto* panel = get<Panel>()) {
    panel->alpha = alpha;
  } else if (auto* widget = get<Widget>()) {
    widget->alpha(alpha);
  }
}
