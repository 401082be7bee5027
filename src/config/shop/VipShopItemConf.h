// Goods of the VIP shop and of its page for pets: they run out, and new ones come with time.
#pragma once

#include "shop/catalogue/NewShopItemConfig.h"

class ShopItemCard;
class ZVSnsEvent;

namespace Conf {

struct VipShopItemConf : NewShopItemConfig {
  // The step that the gem prompt confirms.
  class CConfirmUseDiamond : public GemPromptBox::IConfirmUseDiamond {
   public:
    CConfirmUseDiamond() = default;
    CConfirmUseDiamond(const std::shared_ptr<VipShopItemConf>& data, int outgoCount)
        : mOutgoCount(outgoCount), mData(data) {}

    virtual void Confirm();
    virtual int payDiamondCount() const { return mOutgoCount; }

   private:
    int mOutgoCount = 0;
    std::shared_ptr<VipShopItemConf> mData;
    DESCRIBED(CConfirmUseDiamond)
  };

  int available_stack = 0;  // how many can still be bought

  int ShopIndex() const { return mIndex; }  // of the list that the row came in
  void ShopIndex(int index) { mIndex = index; }
  int RefreshTime() const { return mRefreshTime; }  // of that list, by the server's clock
  void RefreshTime(int time) { mRefreshTime = time; }

  virtual Ref<ShopItemCard> CreateCard(ShopItemCard* card);
  virtual bool OnPurchase();
  void BuyNewShopVipItem();

 private:
  Ref<ShopItemCard> mCachedCard;
  int mIndex = 0;
  int mRefreshTime = 0;
  DESCRIBED(VipShopItemConf)
};

}  // namespace Conf
