#include "ui/RefUIRoot.h"

DESCRIBE(RefUIRoot, Component) {}
