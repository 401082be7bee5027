#include "social/legacy_chat/MsgBase.h"

DESCRIBE(MsgBase, Component) {}

DESCRIBE(MsgChat, MsgBase) {}

DESCRIBE(MsgNotify, MsgBase) {}

DESCRIBE(MsgSendSoldier, MsgBase) {}
