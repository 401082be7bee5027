#include "battle/units/Trojan.h"

DESCRIBE(Trojan, Army) {}
