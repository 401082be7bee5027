#include "game/PlayerManager.h"

DESCRIBE(PlayerManager, Component) {}

DESCRIBE(VipShipData) {}
