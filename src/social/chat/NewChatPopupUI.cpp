#include "social/chat/NewChatPopupUI.h"

DESCRIBE(NewChatPopupUI, Component) {}
