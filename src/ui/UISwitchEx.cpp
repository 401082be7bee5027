#include "ui/UISwitchEx.h"

DESCRIBE(UISwitchEx, Component) {}
