#include "social/chat/LocalHelpRef.h"

DESCRIBE(HelpCountRef) {}

DESCRIBE(LocalHelpRef) {}
