#include "alliance/InboxSysGiftCardUI.h"

DESCRIBE(InboxSysGiftCardUI, InboxCardUI) {}
