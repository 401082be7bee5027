/*
 * Describes UIColorfulEffect, with a flash time and a label, and UIColorfulLabel.
 */
#include "ui/UIColorfulEffect.h"

DESCRIBE(UIColorfulEffect, Component) { PARTS(flashTime, mLabel); }

void UIColorfulEffect::onStart() { NOT_BUILT(); }

void UIColorfulEffect::onFrame() { NOT_BUILT(); }

DESCRIBE(UIColorfulLabel, UIColorfulEffect) {}
