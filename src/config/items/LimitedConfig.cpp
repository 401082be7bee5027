#include "config/items/LimitedConfig.h"

DESCRIBE(LimitedConfig) {}
