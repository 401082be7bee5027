#include "social/chat/NewMsgSendSoldier.h"

DESCRIBE(NewMsgSendRedPacket, NewMsgBase) {}

DESCRIBE(NewMsgSendSoldier, NewMsgBase) {}
