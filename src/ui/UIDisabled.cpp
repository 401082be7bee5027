#include "ui/UIDisabled.h"

DESCRIBE(UIDisabled, Component) {}

DESCRIBE(UIDisabled2, Component) {}
