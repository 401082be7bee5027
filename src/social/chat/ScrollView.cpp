#include "social/chat/ScrollView.h"

DESCRIBE(ExtraChatDraggablePanel, Component) {}

DESCRIBE(ScrollView, Component) {}
