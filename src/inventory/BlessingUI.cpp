#include "inventory/BlessingUI.h"

DESCRIBE(BlessingUI, NewBaseUI) {}
