#include "battle/units/AttackMsg.h"

DESCRIBE(AttackMsg, QELMessage) {}

DESCRIBE(SetStateMsg, QELMessage) {}

DESCRIBE(ShockBackMsg, QELMessage) {}
