#include "config/items/QualityConfig.h"

DESCRIBE(BuffConfig) {}

DESCRIBE(ColorConfig) {}

DESCRIBE(QualityConfig) {}

DESCRIBE(RateConfig) {}
