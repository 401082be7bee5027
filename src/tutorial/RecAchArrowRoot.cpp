#include "tutorial/RecAchArrowRoot.h"

DESCRIBE(RecAchArrowRoot, Component, IRecAchMessageHandler) {}

DESCRIBE(RecAchArrowRoot_GuildCollection) {}
