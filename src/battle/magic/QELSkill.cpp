#include "battle/magic/QELSkill.h"

DESCRIBE(QELSkill, Component) {}
