#include "base_ui/ResearchMagicInfoUI.h"

DESCRIBE(ResearchInfoMessage, Component) {}

DESCRIBE(ResearchMagicInfoUI, Component) {}
