#include "game/RandomManager.h"

DESCRIBE(RandomManager, Component) {}
