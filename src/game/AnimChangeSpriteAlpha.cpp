#include "game/AnimChangeSpriteAlpha.h"

DESCRIBE(AnimChangeSpriteAlpha, Component) {}
