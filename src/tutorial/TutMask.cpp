#include "tutorial/TutMask.h"

DESCRIBE(TutMask, Component) {}
