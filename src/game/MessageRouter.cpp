#include "game/MessageRouter.h"

DESCRIBE(MessageRouter, Component) {}
