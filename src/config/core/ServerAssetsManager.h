#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct ServerAssetsManager : Conf::BaseConf<ServerAssetsManager> {
  struct FileAssets {
    DESCRIBED(FileAssets)
  };
  DESCRIBED(ServerAssetsManager)
};

}  // namespace Conf
