#include "base/CollectorRobComponent.h"

DESCRIBE(CollectorRobComponent, Component) {}
