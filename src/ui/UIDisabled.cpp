/*
 * Describes two components with the same Enable and Disable pair: UIDisabled has m_Target,
 * UIDisabled2 has m_Targets.
 */
#include "ui/UIDisabled.h"

DESCRIBE(UIDisabled, Component) { PARTS(m_Target); }

void UIDisabled::Enable() { NOT_BUILT(); }

void UIDisabled::Disable() { NOT_BUILT(); }

DESCRIBE(UIDisabled2, Component) { PARTS(m_Targets); }

void UIDisabled2::Enable() { NOT_BUILT(); }

void UIDisabled2::Disable() { NOT_BUILT(); }
