#include "social/chat/NewChatMessage.h"

DESCRIBE(NewChatMessage, Component, Gof::IQelObserver) {}
