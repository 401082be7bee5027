#include "config/assets/Prefabs.h"

DESCRIBE(Prefabs, Component) {}
