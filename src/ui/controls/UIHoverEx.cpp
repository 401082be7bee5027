/*
 * Tweens scale and colour between rest and hover for the classes built on it. onWake must run
 * before ShowHover, as it fills in the missing targets and reads the scale at rest.
 */
#include "ui/controls/UIHoverEx.h"

#include "engine/object/Node.h"
#include "engine/widgets/Tween.h"

DESCRIBE(UIHoverEx, Component) {
  PARTS(duration, useScale, scaleFrom, scaleTo, tweenScaleTarget, useColor, colorFrom, colorTo,
        tweenColorTarget);
}

void UIHoverEx::onWake() {
  if (!tweenScaleTarget) tweenScaleTarget = &node();
  if (!tweenColorTarget) tweenColorTarget = &node();
  // ScaleOf multiplies this by scaleTo: a rest of 2 and a scaleTo of 1.05 give 2.1.
  mScale = tweenScaleTarget->localScale();
}

void UIHoverEx::ShowHover(bool over) {
  const auto soften = [](Tween& tween) { tween.easeIn = tween.easeOut = true; };
  if (useScale) soften(TweenScale::begin(*tweenScaleTarget, duration, ScaleOf(over)));
  if (useColor) soften(TweenColor::begin(*tweenColorTarget, duration, over ? colorTo : colorFrom));
}
