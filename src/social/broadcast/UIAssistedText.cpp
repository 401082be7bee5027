#include "social/broadcast/UIAssistedText.h"

DESCRIBE_ENUM(MsgType) { MEMBERS(); }

DESCRIBE(MsgConfig) {}

DESCRIBE(UIAssistedText, AUiPop) {}

DESCRIBE(UIMarqueeCreator, Component) {}
