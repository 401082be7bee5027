/*
 * Describes the common base for the newer screens, which has no parts.
 */
#include "ui/NewBaseUI.h"

DESCRIBE(NewBaseUI, Component) {}

// Takes a reference, so the caller must have a widget to pass.
void NewBaseUI::clearSybom(Component& /*widget*/) { NOT_BUILT(); }
