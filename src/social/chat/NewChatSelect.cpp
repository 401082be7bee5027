#include "social/chat/NewChatSelect.h"

DESCRIBE(NewChatSelect, NewEventDispatcher) {}
