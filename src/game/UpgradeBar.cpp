/*
 * Describes UpgradeBar as a QELObjectUI with no parts listed.
 */
#include "game/UpgradeBar.h"

DESCRIBE(UpgradeBar, QELObjectUI) {}

void UpgradeBar::Init(float /*yOffset*/, int /*endTime*/, int /*totalTime*/) { NOT_BUILT(); }

void UpgradeBar::onFrame() { NOT_BUILT(); }

void UpgradeBar::Clear() { NOT_BUILT(); }
