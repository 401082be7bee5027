#include "battle/units/NPC.h"

DESCRIBE(NPC, QELAvatar) {}

DESCRIBE(Farmer, NPC) {}

DESCRIBE(Worker, NPC) {}
