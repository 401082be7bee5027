#include "alliance/EmpireBadge.h"

DESCRIBE(EmpireBadge, QELObjectUI) {}
