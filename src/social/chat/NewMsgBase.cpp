#include "social/chat/NewMsgBase.h"

DESCRIBE(NewMsgBase, Component) {}

DESCRIBE(NewMsgNotify, NewMsgBase) {}

DESCRIBE(NewMsgchat, NewMsgBase) {}

DESCRIBE(NewSystemMsgChat, NewMsgBase) {}
