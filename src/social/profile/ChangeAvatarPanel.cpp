#include "social/profile/ChangeAvatarPanel.h"

DESCRIBE(ChangeAvatarPanel, NewEventDispatcher) {}
