#include "alliance/UpwardsNotStartViewUI.h"

DESCRIBE(UpwardsNoLadderViewUI, Component) {}

DESCRIBE(UpwardsNotStartViewUI, Component) {}
