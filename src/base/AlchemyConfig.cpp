#include "base/AlchemyConfig.h"

DESCRIBE(AlchemyConfig, ItemConfig) {}
