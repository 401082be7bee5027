#include "battle/defences/SmallCastle.h"

DESCRIBE(SmallCastle, QELObject) {}
