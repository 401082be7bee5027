#pragma once

#include "engine/store/DataAsset.h"

enum class Enum_Vip_Daily : int {};

enum class Enum_Vip_Display_Type : int {};

enum class Enum_Vip_Gain_Type : int {};

enum class Enum_Vip_Pack : int {};

enum class Enum_Vip_Special_Type : int {};

enum class Enum_Vip_Structure_Type : int {};

struct VipLevelPrevilegePredefineData {
  DESCRIBED(VipLevelPrevilegePredefineData)
};

struct VipPrevilegeDailyData {
  DESCRIBED(VipPrevilegeDailyData)
};

struct VipPrevilegeDisplayData {
  DESCRIBED(VipPrevilegeDisplayData)
};

struct VipPrevilegeGainData {
  DESCRIBED(VipPrevilegeGainData)
};

struct VipPrevilegePackage {
  DESCRIBED(VipPrevilegePackage)
};

struct VipPrevilegePredefineData : DataAsset {
  DESCRIBED(VipPrevilegePredefineData)
};

struct VipPrevilegeSpecialData {
  DESCRIBED(VipPrevilegeSpecialData)
};

struct VipPrevilegeStructureData {
  DESCRIBED(VipPrevilegeStructureData)
};
