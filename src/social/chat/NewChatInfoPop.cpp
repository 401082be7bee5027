#include "social/chat/NewChatInfoPop.h"

DESCRIBE_ENUM(NewChatInfoPop_SelectType) { MEMBERS(); }

DESCRIBE(NewChatInfoPop, Component) {}
