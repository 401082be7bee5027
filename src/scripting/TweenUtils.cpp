/*
 * Starts engine tweens for scripts and changes them afterwards. The start functions share one
 * template that wraps the script's function in a callback, so the tween hands each new value to
 * the script. The setters write directly into the shared tween object that a start function
 * returned, so the tween passed to them must not be null.
 */
#include "scripting/TweenUtils.h"

#include "engine/anim/ValueTween.h"
#include "engine/script/ScriptTable.h"

DESCRIBE(TweenUtils) {
  FUNCTIONS(TweenFloat, TweenVector2, TweenVector3, SetEase, OnComplete, SetDelay, SetLoops,
            SetTarget);
}

namespace {

// An empty function is not called, and a failed script call ends in the log instead of reaching
// the tween.
void call(const TweenUtils::Function& function, const ValueList& arguments) {
  const ScriptResult result = function ? function->call(arguments) : ScriptResult();
  if (!result.ok()) Log::error("{}", result.error);
}

template <class T>
TweenUtils::Tween begin(T start, T end, float duration, const TweenUtils::Function& update) {
  // The lambda copies the shared pointer, so the script function lives as long as the callback
  // does.
  return ValueTween::begin(start, end, duration,
                           {Owner::always(), [update](T value) { call(update, {value}); }});
}

}  // namespace

TweenUtils::Tween TweenUtils::TweenFloat(float start, float end, float duration,
                                         const Function& update) {
  const Tween tween = begin(start, end, duration, update);
  tween->ease = Ease::Linear;
  return tween;
}

TweenUtils::Tween TweenUtils::TweenVector2(Vec2 start, Vec2 end, float duration,
                                           const Function& update) {
  return begin(start, end, duration, update);
}

TweenUtils::Tween TweenUtils::TweenVector3(Vec3 start, Vec3 end, float duration,
                                           const Function& update) {
  return begin(start, end, duration, update);
}

void TweenUtils::SetEase(const Tween& tween, int ease) {
  // Scripts pass a plain number, so one outside the enum's range becomes the nearer end.
  tween->ease = static_cast<Ease>(
      std::clamp(ease, static_cast<int>(Ease::Default), static_cast<int>(Ease::InOutFlash)));
}

void TweenUtils::OnComplete(const Tween& tween, const Function& func, const Value& value) {
  // Assigning replaces an earlier completion callback. Without a value the function is called with
  // no arguments, not with one empty argument.
  tween->completed = {Owner::always(), [func, value] {
                        call(func, value.isNone() ? ValueList() : ValueList{value});
                      }};
}

void TweenUtils::SetDelay(const Tween& tween, float seconds) { tween->delay = seconds; }

void TweenUtils::SetLoops(const Tween& tween, int loops, bool yoyo) {
  tween->loops = loops;
  tween->backAndForth = yoyo;
}

void TweenUtils::SetTarget(const Tween& tween, Object* target) { tween->target = target; }
