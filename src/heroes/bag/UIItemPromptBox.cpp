#include "heroes/bag/UIItemPromptBox.h"

DESCRIBE(UIItemPromptBox, Component) {}
