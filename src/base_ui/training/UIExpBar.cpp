#include "base_ui/training/UIExpBar.h"

DESCRIBE(UIExpBar, QELObjectUI) {}
