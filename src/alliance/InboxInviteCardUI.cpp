#include "alliance/InboxInviteCardUI.h"

DESCRIBE(InboxInviteCardUI, InboxCardUI) {}
