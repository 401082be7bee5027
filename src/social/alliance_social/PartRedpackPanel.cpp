#include "social/alliance_social/PartRedpackPanel.h"

DESCRIBE(PartRedpackPanel, NewEventDispatcher) {}
