// Settings of the TCP link's heartbeat that come with the program.
#pragma once

#include "engine/store/DataAsset.h"

struct NetErrAssets : DataAsset {
  struct SocketConfig {
    float heartBeat = 0, timeOut = 0;
    int retryTimes = 0;
    DESCRIBED(SocketConfig)
  };
  static constexpr const char* RES_NAME = "NetErrAssets";
  static Ref<NetErrAssets> Instance();

  SocketConfig skCfg;
  DESCRIBED(NetErrAssets)
};
