#include "battle/magic/QELMagic.h"

DESCRIBE(QELMagic, QELObject) {}
