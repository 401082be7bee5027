#include "alliance/UpwardsLadderListViewUI.h"

DESCRIBE(LadderViewUI, Component) {}

DESCRIBE(UpwardsDetailUI, Component) {}

DESCRIBE(UpwardsLadderListViewUI, Component) {}

DESCRIBE(UpwardsLadderListViewUI::LadderRefData) {}
