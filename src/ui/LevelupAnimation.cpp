#include "ui/LevelupAnimation.h"

DESCRIBE(LevelupAnimation, Component) {}
