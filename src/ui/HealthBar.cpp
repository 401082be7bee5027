#include "ui/HealthBar.h"

DESCRIBE(HealthBar, QELObjectUI) {}

DESCRIBE(HealthBar_BarConf) {}
