#include "shop/catalogue/ShopItemPredefinedData.h"

DESCRIBE(ShopItemPredefinedData, DataAsset) {}

DESCRIBE(ShopItemPredefinedData::BugleGift) {}

DESCRIBE(ShopItemPredefinedData::BugleRef) {}

DESCRIBE(ShopItemPredefinedData::ExchangeRate) {}

DESCRIBE(ShopItemPredefinedData::PriceOff) {}

DESCRIBE(ShopItemPredefinedData::HeroGift, ShopItemPredefinedData::PriceOff) {}

DESCRIBE(ShopItemPredefinedData::ItemAttachment, ShopItemPredefinedData::PriceOff) {}

DESCRIBE(ShopItemPredefinedData::ItemGift, ShopItemPredefinedData::PriceOff) {}

DESCRIBE(ShopItemPredefinedData::Novel) {}

DESCRIBE(ShopItemPredefinedData::Shield, ShopItemPredefinedData::PriceOff) {}

DESCRIBE(ShopItemPredefinedData::Treasure) {}

DESCRIBE(ShopItemPredefinedData::TreasurePer) {}
