#include "modes/SweepUI.h"

DESCRIBE(SweepUI, Component) {}
