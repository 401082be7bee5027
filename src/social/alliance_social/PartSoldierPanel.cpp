#include "social/alliance_social/PartSoldierPanel.h"

DESCRIBE(PartSoldierPanel, NewEventDispatcher) {}
