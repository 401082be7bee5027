#include "ui/UISpriteAnimationEx.h"

DESCRIBE(UISpriteAnimationEx, Component) {}
