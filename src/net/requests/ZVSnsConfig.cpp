/*
 * Describes the settings under the names by which others reach them.
 */
#include "net/requests/ZVSnsConfig.h"

DESCRIBE(ZVSnsConfig) {
  FIELDS(useZlib, useMD5, useHash, serverUrl, sendDelta, heartDelta, insertRate, useQueue,
         retryTimes, errorTimes, timeouts, sMinRetryInterval, mStopAutoUpdate, queueCount,
         useNewApi);
}
