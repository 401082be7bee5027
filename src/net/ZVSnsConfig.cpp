/*
 * Describes ZVSnsConfig, with no base and no fields listed.
 */
#include "net/ZVSnsConfig.h"

DESCRIBE(ZVSnsConfig) {}
