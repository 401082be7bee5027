/*
 * Declares two plain temple structs and TemplePreData, which is a DataAsset.
 */
#pragma once

#include "engine/store/DataAsset.h"

struct TempleLevelPre {
  DESCRIBED(TempleLevelPre)
};

struct TemplePre {
  DESCRIBED(TemplePre)
};

struct TemplePreData : DataAsset {
  DESCRIBED(TemplePreData)
};
