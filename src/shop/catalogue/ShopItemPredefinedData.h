#pragma once

#include "engine/store/DataAsset.h"

struct ShopItemPredefinedData : DataAsset {
  struct BugleGift {
    DESCRIBED(BugleGift)
  };
  struct BugleRef {
    DESCRIBED(BugleRef)
  };
  struct ExchangeRate {
    DESCRIBED(ExchangeRate)
  };
  struct PriceOff {
    virtual ~PriceOff() = default;
    DESCRIBED(PriceOff)
  };
  struct HeroGift : ShopItemPredefinedData::PriceOff {
    DESCRIBED(HeroGift)
  };
  struct ItemAttachment : ShopItemPredefinedData::PriceOff {
    DESCRIBED(ItemAttachment)
  };
  struct ItemGift : ShopItemPredefinedData::PriceOff {
    DESCRIBED(ItemGift)
  };
  struct Novel {
    DESCRIBED(Novel)
  };
  struct Shield : ShopItemPredefinedData::PriceOff {
    DESCRIBED(Shield)
  };
  struct Treasure {
    DESCRIBED(Treasure)
  };
  struct TreasurePer {
    DESCRIBED(TreasurePer)
  };
  DESCRIBED(ShopItemPredefinedData)
};
