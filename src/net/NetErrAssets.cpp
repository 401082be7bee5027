/*
 * Describes the network asset and its socket settings: heartbeat, timeout and retries.
 */
#include "net/NetErrAssets.h"

DESCRIBE(NetErrAssets, DataAsset) { FIELDS(skCfg); }

NetErrAssets* NetErrAssets::Instance() { NOT_BUILT(); }

DESCRIBE(NetErrAssets::SocketConfig) { FIELDS(heartBeat, timeOut, retryTimes); }
