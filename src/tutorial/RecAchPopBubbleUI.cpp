#include "tutorial/RecAchPopBubbleUI.h"

DESCRIBE(RecAchPopBubbleUI, Component) {}

DESCRIBE_ENUM(RecAchPopBubbleUI::State) { MEMBERS(); }

DESCRIBE(RecAchPopBubbleUIBounce, Component) {}
