/*
 * Describes AllowMod without a base and StatisticsLogConfig with DataAsset as its base.
 */
#include "core/StatisticsLogConfig.h"

DESCRIBE(AllowMod) {}

DESCRIBE(StatisticsLogConfig, DataAsset) {}
