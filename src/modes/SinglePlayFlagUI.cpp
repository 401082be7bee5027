#include "modes/SinglePlayFlagUI.h"

DESCRIBE(SinglePlayFlagUI, Component) {}
