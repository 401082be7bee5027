#include "modes/SinglePlayEnergyUI.h"

DESCRIBE(SinglePlayEnergyUI, Component) {}
