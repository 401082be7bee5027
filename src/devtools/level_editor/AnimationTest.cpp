#include "devtools/level_editor/AnimationTest.h"

DESCRIBE(AnimationTest, Component) {}
