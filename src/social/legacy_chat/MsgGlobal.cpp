#include "social/legacy_chat/MsgGlobal.h"

DESCRIBE(MsgGlobal, Component) {}

DESCRIBE(MsgColorful, MsgGlobal) {}

DESCRIBE(MsgCommon, MsgGlobal) {}

DESCRIBE(MsgDynamic, MsgGlobal) {}

DESCRIBE(MsgEmpire, MsgGlobal) {}
