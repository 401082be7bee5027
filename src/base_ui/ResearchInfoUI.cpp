#include "base_ui/ResearchInfoUI.h"

DESCRIBE(ResearchInfoUI, Component) {}
