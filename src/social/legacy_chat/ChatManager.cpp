#include "social/legacy_chat/ChatManager.h"

DESCRIBE(ChatManager, Component) {}
