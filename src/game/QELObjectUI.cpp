#include "game/QELObjectUI.h"

DESCRIBE(QELObjectUI, Component) {}
