/*
 * Describes InboxCardUI, the scroll item that the inbox cards build on.
 */
#include "alliance/InboxCardUI.h"

DESCRIBE(InboxCardUI, ZVTools::ScrollItem) {}
