#include "ui/CallBar.h"

DESCRIBE(CallBar, QELObjectUI) {}
