#include "game/PlayerCastleArmy.h"

DESCRIBE(PlayerCastleArmy) {}
