/*
 * Registers the base card, which adds no parts or handlers.
 */
#include "alliance/inbox/InboxCardUI.h"

DESCRIBE(InboxCardUI, ZVTools::ScrollItem) {}
