/*
 * Steps a value towards its goal by a bounded amount each frame: the alpha of the widgets below
 * the node, or the node's local position. Play stores goal, speed and callback and enables the
 * component; onLateFrame then steps until the goal is met, disables it and calls back.
 */
#include "game/effects_and_sound/CardFadeEffect.h"

#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Widget.h"

DESCRIBE(CardFadeEffect, Component) {}

static float towards(float from, float to, float most) {
  return std::fabs(to - from) <= most ? to : from + (to > from ? most : -most);
}

void CardFadeEffect::Play(float to, float delta, const Callback& callback) {
  if (mWidgets.empty()) {
    for (Widget* widget : node().allBelow<Widget>(true)) mWidgets.emplace_back(widget);
  }
  mFadeTo = to;
  mDelta = delta;
  mCallback = callback;
  // Runs from the opposite end beside the widgets and alone decides the end: with delta 2 a fade
  // takes half a second, even if the widgets were there sooner.
  mCurrentValue = to == 1 ? 0 : 1;
  enabled(true);
}

void CardFadeEffect::onLateFrame() {
  if (mWidgets.empty()) return enabled(false);
  const float most = mDelta * Clock::frameTime();
  for (const Ref<Widget>& widget : mWidgets) {
    if (widget) widget->alpha(towards(widget->alpha(), mFadeTo, most));
  }
  mCurrentValue = towards(mCurrentValue, mFadeTo, most);
  if (mCurrentValue != mFadeTo) return;
  enabled(false);
  // Emptied before the call, so a callback that calls Play again keeps the new one.
  std::exchange(mCallback, nullptr)(this);
}

DESCRIBE(CardFlyEffect, Component) {}

void CardFlyEffect::Play(Vec3 to, float delta, const Callback& callback) {
  mTargetPosition = to;
  mDelta = delta;
  mCallback = callback;
  enabled(true);
}

void CardFlyEffect::onLateFrame() {
  if (mDelta <= 0) return enabled(false);
  const Vec3 way = mTargetPosition - node().localPosition();
  const float most = mDelta * Clock::frameTime();
  const bool arrives = way.length() <= most;
  node().localPosition(arrives ? mTargetPosition : node().localPosition() + way.unit() * most);
  if (!arrives) return;
  enabled(false);
  std::exchange(mCallback, nullptr)(this);
}
