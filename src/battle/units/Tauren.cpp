#include "battle/units/Tauren.h"

DESCRIBE(Tauren, Army) {}
