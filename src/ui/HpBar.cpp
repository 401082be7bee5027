/*
 * Describes two separate components, a bar with its HP_Cover part and LookAtCamera, which has
 * none.
 */
#include "ui/HpBar.h"

DESCRIBE(HpBar, Component) { PARTS(HP_Cover); }

void HpBar::SetValue(float /*persent*/) { NOT_BUILT(); }

void HpBar::onStart() { NOT_BUILT(); }

void HpBar::onFrame() { NOT_BUILT(); }

DESCRIBE(LookAtCamera, Component) {}

void LookAtCamera::onStep() { NOT_BUILT(); }
