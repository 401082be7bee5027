#include "social/profile/ChangeNamePanel.h"

DESCRIBE(ChangeNamePanel, NewEventDispatcher) {}
