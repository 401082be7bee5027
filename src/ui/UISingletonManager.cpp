#include "ui/UISingletonManager.h"

DESCRIBE(UISingletonManager, Component) {}
