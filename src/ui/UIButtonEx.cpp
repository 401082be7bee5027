/*
 * Describes two buttons with the same brightness part and the same press and hover handlers. They
 * differ in their base: UIButtonEx builds on UIDisabled, UIButtonEx2 on UIDisabled2, so a change
 * to one usually concerns its twin.
 */
#include "ui/UIButtonEx.h"

DESCRIBE(UIButtonEx, UIDisabled) {
  PARTS(m_Brightness);
  HANDLERS(OnPress, OnHover);
}

void UIButtonEx::OnPress(bool /*pressed*/) { NOT_BUILT(); }

void UIButtonEx::OnHover(bool /*over*/) { NOT_BUILT(); }

void UIButtonEx::onEnable() { NOT_BUILT(); }

DESCRIBE(UIButtonEx2, UIDisabled2) {
  PARTS(m_Brightness);
  HANDLERS(OnPress, OnHover);
}

void UIButtonEx2::OnPress(bool /*pressed*/) { NOT_BUILT(); }

void UIButtonEx2::OnHover(bool /*over*/) { NOT_BUILT(); }

void UIButtonEx2::onEnable() { NOT_BUILT(); }
