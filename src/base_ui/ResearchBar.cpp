#include "base_ui/ResearchBar.h"

DESCRIBE(ResearchBar, QELObjectUI) {}
