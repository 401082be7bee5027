#include "game/AnimationEvents.h"

DESCRIBE(AnimationEvents, Component) {}
