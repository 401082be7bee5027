/*
 * Describes the check box's settings and its two pointer handlers. Whether it is checked, its
 * radio group and its resting scale are running state and not among the parts; startsChecked is
 * the setting for the beginning.
 */
#include "ui/UICheckboxEx.h"

DESCRIBE(UICheckboxEx, Component) {
  PARTS(goDisplays, startsChecked, radioButtonRoot, backgroundSprite, checkSprite, duration,
        useScale, scaleFrom, scaleTo, tweenScaleTarget, useColor, colorFrom, colorTo,
        tweenColorTarget, showUIFirst);
  HANDLERS(OnClick, OnHover);
}

void UICheckboxEx::IsChecked(bool /*checked*/) { NOT_BUILT(); }

void UICheckboxEx::ResetRadios() { NOT_BUILT(); }

void UICheckboxEx::OnClick() { NOT_BUILT(); }

void UICheckboxEx::OnHover(bool /*over*/) { NOT_BUILT(); }

void UICheckboxEx::onWake() { NOT_BUILT(); }

void UICheckboxEx::onStart() { NOT_BUILT(); }

void UICheckboxEx::Set(bool /*checked*/) { NOT_BUILT(); }

// The order gives Normal 0 and Checked 1, the same numbers as false and true.
DESCRIBE_ENUM(UICheckboxEx::Ck_Status) { MEMBERS(Normal, Checked); }
