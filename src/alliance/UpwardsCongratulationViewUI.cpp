#include "alliance/UpwardsCongratulationViewUI.h"

DESCRIBE(UpwardsCongratulationViewUI, Component) {}

DESCRIBE(UpwardsDemotionViewUI, Component) {}
