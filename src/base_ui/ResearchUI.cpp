#include "base_ui/ResearchUI.h"

DESCRIBE(ResearchItemCard, Component) {}

DESCRIBE(ResearchUI, Component) {}
