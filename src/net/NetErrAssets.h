/*
 * Declares a data asset with the socket settings as a nested type.
 */
#pragma once

#include "engine/store/DataAsset.h"

struct NetErrAssets : DataAsset {
  struct SocketConfig {
    DESCRIBED(SocketConfig)
  };
  DESCRIBED(NetErrAssets)
};
