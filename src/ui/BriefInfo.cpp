#include "ui/BriefInfo.h"

DESCRIBE(BriefInfo, QELObjectUI) {}

DESCRIBE(HeroName, QELObjectUI) {}

DESCRIBE(TargetArrow, QELObjectUI) {}
