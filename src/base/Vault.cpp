#include "base/Vault.h"

DESCRIBE(Vault, QELBuilding) {}
