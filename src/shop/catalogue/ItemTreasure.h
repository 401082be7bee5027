// Resources, for money or for other resources: packs, packs that are sold once or after a while,
// and what fills a storage wholly or in part.
#pragma once
#include "game/player/Resource.h"

#include "channels/payment/QELIABOperate.h"
#include "shop/catalogue/ItemBase.h"
#include "ui/dialogs/GemPromptBox.h"

class ShopItemCard;

namespace Conf {
struct AppStoreConfig;
}  // namespace Conf

// The step behind the gem question of Fill and Per packs. It copies the counts, so a later
// UpdateResCount does not change what was agreed to.
struct ShopItemDatabase_CExchangeConfirmUsedGem : GemPromptBox_IConfirmUseDiamond {
  ShopItemDatabase_CExchangeConfirmUsedGem(int gem = 0, Resource resource = RESOURCE_Gold,
                                           int number = 0)
      : mGem(gem), mChargeType(resource), mChargeNum(number) {}
  void Confirm() override;
  int payDiamondCount() const override { return mGem; }

 private:
  // For the prompt only; Confirm does not send it.
  int mGem;
  Resource mChargeType;
  int mChargeNum;
  DESCRIBED(ShopItemDatabase_CExchangeConfirmUsedGem)
};

// For packs at a gem price whose goods are granted in Confirm, without a server exchange.
struct ShopItemDatabase_ItemTreasure_CConfirmUseDiamond : GemPromptBox_IConfirmUseDiamond {
  ShopItemDatabase_ItemTreasure_CConfirmUseDiamond(Resource income = RESOURCE_Gold,
                                                   int incomeCount = 0, int outgoCount = 0,
                                                   bool multiPurchase = false)
      : mIncomeResource(income),
        mIncomeCount(incomeCount),
        mOutgoCount(outgoCount),
        mMultiPurchase(multiPurchase) {}
  void Confirm() override;
  int payDiamondCount() const override { return mOutgoCount; }

 private:
  Resource mIncomeResource;
  int mIncomeCount, mOutgoCount;
  // Copied from the pack when it is bought; if false, Confirm closes the shop.
  bool mMultiPurchase;
  DESCRIBED(ShopItemDatabase_ItemTreasure_CConfirmUseDiamond)
};

struct ShopItemDatabase_ItemTreasure;

struct ShopItemDatabase_ItemTreasure_CPurchaseDiamond : QELIABOperate_IRequest {
  // Must be set before itemId or Done runs, as both read through it.
  std::shared_ptr<ShopItemDatabase_ItemTreasure> mTreasure;

  std::string itemId() const override;
  void Done(bool success) override;
  DESCRIBED(ShopItemDatabase_ItemTreasure_CPurchaseDiamond)
};

// The same kind of request, but for a pack from the store configuration and not for a shop item.
struct ShopItemDatabase_ItemTreasure_CPurchaseRedPacket : QELIABOperate_IRequest {
  std::shared_ptr<Conf::AppStoreConfig> mTreasure;

  std::string itemId() const override;
  void Done(bool success) override;
  DESCRIBED(ShopItemDatabase_ItemTreasure_CPurchaseRedPacket)
};

// Holds two kinds of price, of which one counts: the text in mOutgoString for money, otherwise
// mOutgoCount of mOutgoResource. The goods are mIncomeCount of mIncomeResource in both cases.
struct ShopItemDatabase_ItemTreasure : ShopItemDatabase_ItemBase {
  using CConfirmUseDiamond = ShopItemDatabase_ItemTreasure_CConfirmUseDiamond;
  using CPurchaseDiamond = ShopItemDatabase_ItemTreasure_CPurchaseDiamond;
  using CPurchaseRedPacket = ShopItemDatabase_ItemTreasure_CPurchaseRedPacket;

  std::string mIconName;
  float mOrgSale = 0, mNowSale = 0;  // full and present price, in money

  ShopItemDatabase_ItemTreasure() = default;
  // Makes a pack for money: OutgoCount returns priceText, while fullPrice and price go into the
  // order.
  ShopItemDatabase_ItemTreasure(QELObjectID id, const std::string& priceText, Resource income,
                                int incomeCount, const std::string& icon, float fullPrice = 0,
                                float price = 0);
  // Makes a pack paid in outgo; mOutgoString stays unset, so IsIABTreasure is false.
  ShopItemDatabase_ItemTreasure(QELObjectID id, Resource outgo, int outgoCount, Resource income,
                                int incomeCount, const std::string& icon, float fullPrice,
                                float price);

  Resource OutgoResource() const { return mOutgoResource; }
  Resource IncomeResource() const { return mIncomeResource; }
  // For money this is the price text as given; otherwise the count as text, so 50 gives "50".
  std::string OutgoCount() const { return mOutgoString.value_or(std::to_string(mOutgoCount)); }
  // 0 for a pack made for money, whose price is in the text and in mNowSale.
  int OutgoCountValue() const { return mOutgoCount; }
  std::string IncomeCount() const { return std::to_string(mIncomeCount); }
  int IncomeCountValue() const { return mIncomeCount; }
  bool IsIABTreasure() const { return mOutgoString.has_value(); }  // for money

  using ShopItemDatabase_ItemBase::CreateCard;
  Ref<ShopItemCard> CreateCard(ShopItemCard* card) override;
  bool OnPurchase() override;

 protected:
  Resource mOutgoResource = RESOURCE_Gold, mIncomeResource = RESOURCE_Gold;
  // Fixed for plain packs; Fill and Per packs rewrite them in UpdateResCount.
  int mOutgoCount = 0, mIncomeCount = 0;
  std::optional<std::string> mOutgoString;  // the price in money
  DESCRIBED(ShopItemDatabase_ItemTreasure)
};

// Adds only the waiting time in seconds; it is bought like its parent.
struct ShopItemDatabase_ItemTreasureCooldown : ShopItemDatabase_ItemTreasure {
  using ShopItemDatabase_ItemTreasure::ShopItemDatabase_ItemTreasure;
  int Cooldown() const { return mCoolDown; }
  void Cooldown(int seconds) { mCoolDown = seconds; }

 private:
  int mCoolDown = 0;
  DESCRIBED(ShopItemDatabase_ItemTreasureCooldown)
};

// Sells exactly what its storage still lacks, so its counts move with the storage.
struct ShopItemDatabase_ItemTreasureFill : ShopItemDatabase_ItemTreasure {
  using ShopItemDatabase_ItemBase::CreateCard;
  using ShopItemDatabase_ItemTreasure::ShopItemDatabase_ItemTreasure;
  Ref<ShopItemCard> CreateCard(ShopItemCard* card) override;
  bool OnPurchase() override;
  // Has to run before the counts are read; CreateCard calls it, OnPurchase does not.
  void UpdateResCount();
  DESCRIBED(ShopItemDatabase_ItemTreasureFill)
};

// Adds no behaviour of its own; only the type tells it from other packs.
struct ShopItemDatabase_ItemTreasureOnce : ShopItemDatabase_ItemTreasure {
  using ShopItemDatabase_ItemTreasure::ShopItemDatabase_ItemTreasure;
  DESCRIBED(ShopItemDatabase_ItemTreasureOnce)
};

// Sells a set share of the storage's capacity, or nothing when that share does not fit into the
// room left.
struct ShopItemDatabase_ItemTreasurePer : ShopItemDatabase_ItemTreasure {
  // A fraction and not a percentage: 0.5 means half.
  float mIncomePerValue = 0;  // of the capacity

  using ShopItemDatabase_ItemBase::CreateCard;
  using ShopItemDatabase_ItemTreasure::ShopItemDatabase_ItemTreasure;
  Ref<ShopItemCard> CreateCard(ShopItemCard* card) override;
  bool OnPurchase() override;
  void UpdateResCount();
  DESCRIBED(ShopItemDatabase_ItemTreasurePer)
};
