#include "inventory/BlessingToOldUI.h"

DESCRIBE(BlessingToOldUI, Component) {}
