#include "social/profile/ChangeTitlePanel.h"

DESCRIBE(ChangeTitlePanel, NewEventDispatcher) {}
