#include "inventory/GameInvSort.h"

DESCRIBE(GameInvSort) {}
