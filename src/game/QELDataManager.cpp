#include "game/QELDataManager.h"

DESCRIBE(QELDataManager, Component) {}
