// Limits on the number of players by which a server counts as full. Nothing reads them.
#pragma once

#include "engine/store/DataAsset.h"

struct ServerStatePreData : DataAsset {
  Array<int> limitCount;
  DESCRIBED(ServerStatePreData)
};
