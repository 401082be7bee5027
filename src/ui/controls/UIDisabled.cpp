/*
 * Greys widgets and keeps a flag that others can ask for. Enable and Disable set both together,
 * with a grey of 0 for enabled and 1 for disabled. UIDisabled has one optional target, UIDisabled2
 * a list.
 */
#include "ui/controls/UIDisabled.h"

#include "engine/object/Node.h"
#include "engine/widgets/Widget.h"

DESCRIBE(UIDisabled, Component) {
  PARTS(m_Target);
  PROPERTIES(IsEnable);
  FUNCTIONS(Enable, Disable);
}

void UIDisabled::Enable() {
  if (m_Target) m_Target->grey = 0;
  mIsEnable = true;
}

void UIDisabled::Disable() {
  if (m_Target) m_Target->grey = 1;
  mIsEnable = false;
}

DESCRIBE(UIDisabled2, Component) {
  PARTS(m_Targets);
  PROPERTIES(IsEnable);
  FUNCTIONS(Enable, Disable);
}

void UIDisabled2::Enable() {
  Grey(0);
  mIsEnable = true;
}

void UIDisabled2::Disable() {
  Grey(1);
  mIsEnable = false;
}

void UIDisabled2::Grey(float share) {
  for (const Ref<Widget>& target : m_Targets) target->grey = share;
  // With an empty list the widgets below the node are looked up at each call, so ones added later
  // are greyed too.
  if (!m_Targets.empty()) return;
  for (Widget* part : node().allBelow<Widget>(true)) part->grey = share;
}
