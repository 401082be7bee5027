#include "game/AnimRandomPlayer.h"

DESCRIBE(AnimRandomPlayer, Component) {}
