#include "alliance/UpwardsNormalViewUI.h"

DESCRIBE(UpwardsLevelInfoUI, Component) {}

DESCRIBE(UpwardsNormalViewUI, Component) {}
