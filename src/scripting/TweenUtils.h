// Lets scripts lead values over time:
//
//   local tween = game.TweenUtils.TweenFloat(0, 10, 0.5, function(value) ... end)
//   game.TweenUtils.SetDelay(tween, 1)
#pragma once

class ScriptFunction;
class ValueTween;

struct TweenUtils {
  using Tween = std::shared_ptr<ValueTween>;
  using Function = std::shared_ptr<ScriptFunction>;

  // The function gets each value. Floats change evenly, the others slow down towards their end.
  static Tween TweenFloat(float start, float end, float duration, const Function& update);
  static Tween TweenVector2(Vec2 start, Vec2 end, float duration, const Function& update);
  static Tween TweenVector3(Vec3 start, Vec3 end, float duration, const Function& update);

  static void SetEase(const Tween& tween, int ease);  // an Ease
  static void OnComplete(const Tween& tween, const Function& func, const Value& value = {});
  static void SetDelay(const Tween& tween, float seconds);
  static void SetLoops(const Tween& tween, int loops, bool yoyo = false);
  static void SetTarget(const Tween& tween, Object* target);  // the tween ends with it
  DESCRIBED(TweenUtils)
};
