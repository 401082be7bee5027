/*
 * Describes the switch by its public settings and two handlers; the selected index and the resting
 * scale are not among the parts.
 */
#include "ui/UISwitchEx.h"

DESCRIBE(UISwitchEx, Component) {
  PARTS(selectedSprites, duration, useScale, scaleFrom, scaleTo, tweenScaleTarget, useColor,
        colorFrom, colorTo, tweenColorTarget);
  HANDLERS(OnClick, OnHover);
}

void UISwitchEx::setSelected(int /*index*/) { NOT_BUILT(); }

void UISwitchEx::OnClick() { NOT_BUILT(); }

void UISwitchEx::OnHover(bool /*over*/) { NOT_BUILT(); }

void UISwitchEx::onWake() { NOT_BUILT(); }
