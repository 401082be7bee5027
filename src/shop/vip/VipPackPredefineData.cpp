/*
 * Describes the gift types of VIP packs to the engine, listing their members and fields by name.
 */
#include "shop/vip/VipPackPredefineData.h"

DESCRIBE_ENUM(Enum_Vip_Pack_ItemType) { MEMBERS(Diamond, Horn, Gold, Food); }

DESCRIBE(VipSinglePackItem) { FIELDS(type, count); }

DESCRIBE(VipSinglePackPredefine) { FIELDS(levelIntro, level, priceIntro, list_price); }

DESCRIBE(VipPackPredefineData, DataAsset) { FIELDS(packs); }
