#include "social/chat/PopNewChatSelect.h"

DESCRIBE(PopNewChatSelect, Component) {}

DESCRIBE_ENUM(PopNewChatSelect::SelectType) { MEMBERS(); }
