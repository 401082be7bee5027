/*
 * Describes UIExpBar to the object system as a QELObjectUI with no parts listed.
 */
#include "base_ui/training/UIExpBar.h"

DESCRIBE(UIExpBar, QELObjectUI) {}

void UIExpBar::Clear() { NOT_BUILT(); }

void UIExpBar::Init(float /*yOffset*/, int /*curExp*/, int /*totalExp*/,
                    const std::string& /*spriteName*/, const std::string& /*desc*/) {
  NOT_BUILT();
}
