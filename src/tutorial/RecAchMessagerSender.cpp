#include "tutorial/RecAchMessagerSender.h"

DESCRIBE(IRecAchMessageHandler) {}

DESCRIBE(RecAchGlobalSender, Component) {}

DESCRIBE(RecAchMessagerSender, Component) {}
