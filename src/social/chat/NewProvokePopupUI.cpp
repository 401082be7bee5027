#include "social/chat/NewProvokePopupUI.h"

DESCRIBE(NewProvokePopupUI, Component) {}
