#include "base/ResourceRobComponent.h"

DESCRIBE(ResourceRobComponent, Component) {}
