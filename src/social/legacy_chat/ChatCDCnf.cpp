#include "social/legacy_chat/ChatCDCnf.h"

DESCRIBE(ChatCDCnf) {}
