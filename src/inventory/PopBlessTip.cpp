#include "inventory/PopBlessTip.h"

DESCRIBE(PopBlessTip, Component) {}
