#include "ui/UIButtonEx.h"

DESCRIBE(UIButtonEx, UIDisabled) {}

DESCRIBE(UIButtonEx2, UIDisabled2) {}
