/*
 * Describes the fields of the benefit and resource records.
 */
#include "config/items/BenefitConfig.h"

DESCRIBE(BenefitConfig) { FIELDS(name, att, val, upgradeVal); }

DESCRIBE(ResConfig) { FIELDS(res, number); }
