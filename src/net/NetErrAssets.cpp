#include "net/NetErrAssets.h"

DESCRIBE(NetErrAssets, DataAsset) {}

DESCRIBE(NetErrAssets::SocketConfig) {}
