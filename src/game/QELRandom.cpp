#include "game/QELRandom.h"

DESCRIBE(QELRandom) {}
