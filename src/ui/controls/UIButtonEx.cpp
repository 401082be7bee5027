/*
 * Sets the target's brightness to m_Brightness, held between 0 and 1, while a press or hover is
 * reported, and to 0 on release and on enabling.
 */
#include "ui/controls/UIButtonEx.h"

#include "engine/widgets/Widget.h"

DESCRIBE(UIButtonEx, UIDisabled) {
  PARTS(m_Brightness);
  HANDLERS(OnPress, OnHover);
}

void UIButtonEx::Light(bool on) {
  if (m_Target) m_Target->brightness = on ? num::clamp(m_Brightness, 0.0f, 1.0f) : 0;
}

void UIButtonEx::OnPress(bool pressed) { Light(pressed); }
void UIButtonEx::OnHover(bool over) { Light(over); }
void UIButtonEx::onEnable() { Light(false); }
