#include "config/items/BenefitConfig.h"

DESCRIBE(BenefitConfig) {}

DESCRIBE(ResConfig) {}
