#pragma once

#include "engine/store/DataAsset.h"

enum class Enum_Vip_Pack_ItemType : int {};

struct VipPackPredefineData : DataAsset {
  DESCRIBED(VipPackPredefineData)
};

struct VipSinglePackItem {
  DESCRIBED(VipSinglePackItem)
};

struct VipSinglePackPredefine {
  DESCRIBED(VipSinglePackPredefine)
};
