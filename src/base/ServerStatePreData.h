/*
 * Declares ServerStatePreData on top of DataAsset, with its DESCRIBED entry.
 */
#pragma once

#include "engine/store/DataAsset.h"

struct ServerStatePreData : DataAsset {
  DESCRIBED(ServerStatePreData)
};
