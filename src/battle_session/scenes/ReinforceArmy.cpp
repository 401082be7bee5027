#include "battle_session/scenes/ReinforceArmy.h"

DESCRIBE(ReinforceArmy) {}
