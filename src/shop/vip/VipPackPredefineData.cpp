#include "shop/vip/VipPackPredefineData.h"

DESCRIBE_ENUM(Enum_Vip_Pack_ItemType) { MEMBERS(); }

DESCRIBE(VipPackPredefineData, DataAsset) {}

DESCRIBE(VipSinglePackItem) {}

DESCRIBE(VipSinglePackPredefine) {}
