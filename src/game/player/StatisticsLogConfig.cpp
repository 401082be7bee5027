/*
 * Registers the fields of the upload settings for loading them from data.
 */
#include "game/player/StatisticsLogConfig.h"

DESCRIBE(AllowMod) { FIELDS(mod, passSiteId, passServerId); }

DESCRIBE(StatisticsLogConfig, DataAsset) {
  FIELDS(ServerUrl, passSiteId, passServerId, passDeviceType, allowMod);
}
