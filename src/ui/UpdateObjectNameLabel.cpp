#include "ui/UpdateObjectNameLabel.h"

DESCRIBE(UpdateObjectLevelLabel, Component) {}

DESCRIBE(UpdateObjectNameLabel, Component) {}
