#include "battle/magic/DefensePost.h"

DESCRIBE(DefensePost, QELBuilding, Gof::IQelObserver) {}
