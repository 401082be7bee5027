#include "social/profile/ChangeFramePanel.h"

DESCRIBE(ChangeFramePanel, NewEventDispatcher) {}
