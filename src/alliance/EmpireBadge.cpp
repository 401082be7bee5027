/*
 * Describes EmpireBadge, which adds no parts or handlers to QELObjectUI.
 */
#include "alliance/EmpireBadge.h"

DESCRIBE(EmpireBadge, QELObjectUI) {}

void EmpireBadge::Init(float /*yOffset*/, const std::string& /*spriteName*/) { NOT_BUILT(); }

void EmpireBadge::UpdateWorldPos() { NOT_BUILT(); }

void EmpireBadge::Clear() { NOT_BUILT(); }
