#include "heroes/bag/UIInfoManager.h"

DESCRIBE(BagSlot, Component) {}

DESCRIBE(UIInfoManager, Component) {}
