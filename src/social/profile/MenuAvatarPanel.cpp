#include "social/profile/MenuAvatarPanel.h"

DESCRIBE(MenuAvatarPanel, NewBaseUI) {}
