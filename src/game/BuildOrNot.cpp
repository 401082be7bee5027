/*
 * Describes BuildOrNot, an object UI with Confirm and Cancel as handlers; canBuild is told the
 * verdict and returns none.
 */
#include "game/BuildOrNot.h"

DESCRIBE(BuildOrNot, QELObjectUI) { HANDLERS(Confirm, Cancel); }

void BuildOrNot::Init(float /*yOffset*/) { NOT_BUILT(); }

void BuildOrNot::canBuild(bool /*can*/) { NOT_BUILT(); }

void BuildOrNot::Confirm() { NOT_BUILT(); }

void BuildOrNot::Cancel() { NOT_BUILT(); }

void BuildOrNot::onFrame() { NOT_BUILT(); }
