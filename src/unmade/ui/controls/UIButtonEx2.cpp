/*
 * Brightens the target widgets on press or hover, with m_Brightness held between 0 and 1, and sets
 * them back to 0 on release, on leaving and on being enabled.
 */
#include "unmade/ui/controls/UIButtonEx2.h"

#include "engine/widgets/Widget.h"

DESCRIBE(UIButtonEx2, UIDisabled2) {
  PARTS(m_Brightness);
  HANDLERS(OnPress, OnHover);
}

void UIButtonEx2::Light(bool on) {
  for (const Ref<Widget>& target : m_Targets) {
    target->brightness = on ? num::clamp(m_Brightness, 0.0f, 1.0f) : 0;
  }
}

void UIButtonEx2::OnPress(bool pressed) { Light(pressed); }
void UIButtonEx2::OnHover(bool over) { Light(over); }
void UIButtonEx2::onEnable() { Light(false); }
