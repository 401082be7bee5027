#include "social/broadcast/UIGlobalMsgProxy.h"

DESCRIBE(BlockedPlayer) {}

DESCRIBE(MsgTime) {}

DESCRIBE(PlayerMsgData) {}

DESCRIBE(PredefinedMessage) {}

DESCRIBE(UIGlobalMsgProxy, Component) {}
