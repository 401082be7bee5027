#include "social/broadcast/UIMsgPrompt.h"

DESCRIBE_ENUM(Prompt_Type) { MEMBERS(); }

DESCRIBE(UIInteractedSettings, AUiPop) {}

DESCRIBE(UIMsgPrompt, AUiPop) {}
