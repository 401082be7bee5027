#include "tutorial/TutArrow.h"

DESCRIBE(TutArrow, Component) {}
