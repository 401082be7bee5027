#include "social/legacy_chat/ChatPopupUI.h"

DESCRIBE(ChatPopupUI, Component) {}
