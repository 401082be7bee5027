#include "tutorial/TutRoot.h"

DESCRIBE(TutRoot, Component, ITutMessageHandler) {}
