/*
 * Describes the energy component, which lists no parts or handlers.
 */
#include "modes/SinglePlayEnergyUI.h"

DESCRIBE(SinglePlayEnergyUI, Component) {}

void SinglePlayEnergyUI::onWake() { NOT_BUILT(); }

void SinglePlayEnergyUI::onFrame() { NOT_BUILT(); }
