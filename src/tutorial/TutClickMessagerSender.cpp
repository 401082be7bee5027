#include "tutorial/TutClickMessagerSender.h"

DESCRIBE(ITutMessageHandler) {}

DESCRIBE(TutClickMessagerSender, Component) {}
