#include "core/AbstractManager.h"

DESCRIBE(AbstractManager, Component) {}
