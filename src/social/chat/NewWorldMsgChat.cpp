#include "social/chat/NewWorldMsgChat.h"

DESCRIBE(NewWorldMsgChat, NewMsgBase) {}
