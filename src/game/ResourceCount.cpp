#include "game/ResourceCount.h"

DESCRIBE(ResourceCount, QELObjectUI) {}
