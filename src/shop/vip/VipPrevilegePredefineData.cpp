#include "shop/vip/VipPrevilegePredefineData.h"

DESCRIBE_ENUM(Enum_Vip_Daily) { MEMBERS(); }

DESCRIBE_ENUM(Enum_Vip_Display_Type) { MEMBERS(); }

DESCRIBE_ENUM(Enum_Vip_Gain_Type) { MEMBERS(); }

DESCRIBE_ENUM(Enum_Vip_Pack) { MEMBERS(); }

DESCRIBE_ENUM(Enum_Vip_Special_Type) { MEMBERS(); }

DESCRIBE_ENUM(Enum_Vip_Structure_Type) { MEMBERS(); }

DESCRIBE(VipLevelPrevilegePredefineData) {}

DESCRIBE(VipPrevilegeDailyData) {}

DESCRIBE(VipPrevilegeDisplayData) {}

DESCRIBE(VipPrevilegeGainData) {}

DESCRIBE(VipPrevilegePackage) {}

DESCRIBE(VipPrevilegePredefineData, DataAsset) {}

DESCRIBE(VipPrevilegeSpecialData) {}

DESCRIBE(VipPrevilegeStructureData) {}
