/*
 * Loads the settings asset on first use and keeps it; while nothing is loaded, each call tries
 * again.
 */
#include "net/link/NetErrAssets.h"

#include "boot/start/GameDataLoader.h"

DESCRIBE(NetErrAssets, DataAsset) { FIELDS(skCfg); }

DESCRIBE(NetErrAssets::SocketConfig) { FIELDS(heartBeat, timeOut, retryTimes); }

Ref<NetErrAssets> NetErrAssets::Instance() {
  static Static<Ref<NetErrAssets>> instance;
  if (!*instance) *instance = GameDataLoader::Load<NetErrAssets>(RES_NAME);
  return *instance;
}
