#include "social/horns/HornConfig.h"

DESCRIBE(HornConfig, ItemConfig) {}
