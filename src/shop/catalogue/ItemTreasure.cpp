/*
 * Sells resources for money, for gems or for other resources. OnPurchase branches on the kind of
 * price: a money pack goes to QELIABOperate with a request whose Done starts the payment, a gem
 * price goes to the gem prompt with a confirm step, and another resource brings the goods at once.
 * Packs that fill a storage work out their counts in UpdateResCount when the card is made, and
 * their confirmed exchange goes to the server instead of being granted here.
 */
#include "shop/catalogue/ItemTreasure.h"

#include "base/scene/BuildSceneManager.h"
#include "boot/start/ServerConfig.h"
#include "channels/older_stores/GfanProxy.h"
#include "channels/older_stores/MMProxy.h"
#include "channels/platform/IPlatform.h"
#include "config/core/GameSettingsConfManager.h"
#include "core/json/PayByServerInterfaceAttribute.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "game/player/Purse.h"
#include "game/player/StatisticsLog.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "scripting/QelCsProxy.h"
#include "shop/catalogue/AppStoreConfig.h"
#include "shop/catalogue/ShopItemDatabase.h"
#include "shop/window/ShopItemCard.h"
#include "shop/window/ShopUI.h"
#include "ui/hud/BuildUI.h"

namespace {

// What the player has of a resource, and can have.
struct Store {
  int amount, capacity;
};
// Empty for a resource that has no purse or no capacity; callers take that to mean there is no
// storage to measure.
std::optional<Store> storeOf(Resource resource) {
  const Purse* purse = Purse::of(resource);
  if (!purse || !purse->capacity) return {};
  return Store{(player().*purse->amount)(), (player().*purse->capacity)()};
}

// Up to what the storages hold.
void grant(Resource resource, int count) {
  // A resource without a capacity is not added at all.
  if (!storeOf(resource)) return;
  const int added = ownCity()->ChangeResource(resource, count);
  if (Conf::GameSettingsConfManager::Instance()->HasCheckGoldFood()) {
    // Reports what was really added, which may be less than count.
    SnsGlobal::instance()->ShopGot(resource, added);
  }
}

int gemPrice(Resource resource, int count) {
  return resource == RESOURCE_Iron ? QELUtility::ConvertResourceIronToGem(count)
                                   : QELUtility::ConvertResourceToGem(count);
}

// Orders name 0.99 as it is, not as the nearest float.
double moneyOf(float price) { return std::round(price * 100.0) / 100; }

// The server exchanges the gems; a refusal is told by its reply.
void exchange(Resource outgo, int gems, Resource income, int count) {
  const bool canPay = ownCity()->HasEnoughResource({outgo, gems});
  // Only gems can be exchanged; any other price ends here without a prompt.
  if (!canPay || outgo != RESOURCE_Diamond) return;
  QuvGameManager::instance()->gemPrompUI->ConfirmUseDiamond(
      std::make_shared<ShopItemDatabase_CExchangeConfirmUsedGem>(gems, income, count));
}

}  // namespace

DESCRIBE(ShopItemDatabase_CExchangeConfirmUsedGem, GemPromptBox_IConfirmUseDiamond) {
  CLASS_MARK(CustomAttributes::PayByServerInterfaceAttribute{});
}

void ShopItemDatabase_CExchangeConfirmUsedGem::Confirm() {
  // Sends the resource and its count but not the gem price, which this step only tells the prompt.
  SnsGameManager::instance()->SendExchangeResEvent(mChargeType, mChargeNum, nullptr);
}

// Unlike the exchange step above, this one has no PayByServerInterfaceAttribute mark; its Confirm
// adds the resource through grant and sends no exchange request.
DESCRIBE(ShopItemDatabase_ItemTreasure::CConfirmUseDiamond, GemPromptBox_IConfirmUseDiamond) {}

void ShopItemDatabase_ItemTreasure_CConfirmUseDiamond::Confirm() {
  grant(mIncomeResource, mIncomeCount);
  if (!mMultiPurchase) QuvGameManager::instance()->buildUI->shopUI->OnCloseClick();
  const std::string name = enumText(mIncomeResource);
  StatisticsLog& log = *StatisticsLog::instance();
  log.payDiamond(StatisticsLog::PAY_DIAMOND_WHERE_LIST::FillRes, name, mOutgoCount, {},
                 StatisticsLog::addS("", StatisticsLog::getV(StatisticsLog::RES_NUM,
                                                             std::to_string(mIncomeCount))));
  log.useResource(StatisticsLog::USE_RESOURCE_WHERE_LIST::FillRes, name, mIncomeResource,
                  mIncomeCount, {}, true);
}

DESCRIBE(ShopItemDatabase_ItemTreasure::CPurchaseDiamond, QELIABOperate_IRequest) {
  FIELDS(mTreasure);
}

std::string ShopItemDatabase_ItemTreasure_CPurchaseDiamond::itemId() const {
  return enumText(mTreasure->Id());
}

// Despite its name this starts the payment: it asks for a save, closes the shop and then hands
// over the order. The result passed in is not looked at.
void ShopItemDatabase_ItemTreasure_CPurchaseDiamond::Done(bool /*success*/) {
  SnsGameManager::instance()->NeedSaveMapData();
  const std::string name = mTreasure->IncomeCount() + " " + Conf::LangMappingKeys::MM_DIOMAND();
  const std::string id = std::to_string(mTreasure->Id());
  // moneyOf drops the noise of the float: 0.99f is about 0.99000001, times 100 it rounds to 99,
  // and 99 / 100 gives 0.99.
  const double fullPrice = moneyOf(mTreasure->mOrgSale), price = moneyOf(mTreasure->mNowSale);
  QuvGameManager::instance()->buildUI->shopUI->OnCloseClick();
  // The price is already rounded, so 0.004 arrives here as 0 and is refused too. The division
  // below relies on a price above zero.
  if (price <= 0) {
    Log::error("The pack {} has no price and cannot be bought.", itemId());
    return;
  }
  if (!QuvSP::IPlatform::Current()) {
    ShopItemDatabase::AndroidNativePay(name, id, id, fullPrice, price,
                                       mTreasure->IncomeCountValue() / price);
  }
  QuvLua::QelCsProxy::Instance()->StartSdkPay(id, id, name, fullPrice, price);
}

DESCRIBE(ShopItemDatabase_ItemTreasure::CPurchaseRedPacket, QELIABOperate_IRequest) {
  FIELDS(mTreasure);
}

std::string ShopItemDatabase_ItemTreasure_CPurchaseRedPacket::itemId() const {
  return enumText(mTreasure->Id());
}

void ShopItemDatabase_ItemTreasure_CPurchaseRedPacket::Done(bool /*success*/) {
  const Conf::AppStoreConfig& pack = *mTreasure;
  // With a platform the SDK takes the order, without one the native payment does. The arguments
  // differ in order: the title is third in the first call and first in the second.
  if (QuvSP::IPlatform::Current()) {
    QuvLua::QelCsProxy::Instance()->StartSdkPay(pack.package_code, pack.produce_id, pack.title,
                                                pack.pay, pack.sale);
  } else {
    ShopItemDatabase::AndroidNativePay(pack.title, pack.package_code, pack.produce_id, pack.pay,
                                       pack.sale, 1);
  }
}

DESCRIBE(ShopItemDatabase_ItemTreasure, ShopItemDatabase_ItemBase) {
  FIELDS(mIconName, mOrgSale, mNowSale);
}

// A pack for money. Gold and 0 only fill the place of the other price; setting mOutgoString is
// what makes IsIABTreasure true, even with an empty text.
ShopItemDatabase_ItemTreasure::ShopItemDatabase_ItemTreasure(QELObjectID id,
                                                             const std::string& priceText,
                                                             Resource income, int incomeCount,
                                                             const std::string& icon,
                                                             float fullPrice, float price)
    : ShopItemDatabase_ItemTreasure(id, RESOURCE_Gold, 0, income, incomeCount, icon, fullPrice,
                                    price) {
  mOutgoString = priceText;
}

ShopItemDatabase_ItemTreasure::ShopItemDatabase_ItemTreasure(QELObjectID id, Resource outgo,
                                                             int outgoCount, Resource income,
                                                             int incomeCount,
                                                             const std::string& icon,
                                                             float fullPrice, float price)
    : ShopItemDatabase_ItemBase(id),
      mIconName(icon),
      mOrgSale(fullPrice),
      mNowSale(price),
      mOutgoResource(outgo),
      mIncomeResource(income),
      mOutgoCount(outgoCount),
      mIncomeCount(incomeCount) {}

Ref<ShopItemCard> ShopItemDatabase_ItemTreasure::CreateCard(ShopItemCard* card) {
  card->Init(Shared(this), true);
  card->OnInited(shared_from_this());
  return card;
}

bool ShopItemDatabase_ItemTreasure::OnPurchase() {
  // Money is tested first, because such a pack holds 0 gold as its other price and CanPay would be
  // asked about that.
  if (IsIABTreasure()) {
    if (mIncomeResource != RESOURCE_Diamond) {
      Log::error("The pack {} has a price in money but brings no gems; it is not sold.",
                 enumText(mId));
      return false;
    }
    CPurchaseDiamond request;
    request.mTreasure = Shared(this);
    QELIABOperate::PurchaseDiamond(request);
    return false;
  }
  if (!CanPay(mOutgoResource, mOutgoCount)) return false;
  if (mOutgoResource == RESOURCE_Diamond) {
    // The goods are not granted here but in the step's Confirm, with the counts as they stand now.
    QuvGameManager::instance()->gemPrompUI->ConfirmUseDiamond(std::make_shared<CConfirmUseDiamond>(
        mIncomeResource, mIncomeCount, mOutgoCount, mMultiPurchase));
    return false;
  }
  grant(mIncomeResource, mIncomeCount);
  return true;
}

DESCRIBE(ShopItemDatabase_ItemTreasureCooldown, ShopItemDatabase_ItemTreasure) {}

DESCRIBE(ShopItemDatabase_ItemTreasureFill, ShopItemDatabase_ItemTreasure) {}

Ref<ShopItemCard> ShopItemDatabase_ItemTreasureFill::CreateCard(ShopItemCard* card) {
  // Has to come before the card is filled, so that it is set up with the counts of this moment.
  UpdateResCount();
  return ShopItemDatabase_ItemTreasure::CreateCard(card);
}

bool ShopItemDatabase_ItemTreasureFill::OnPurchase() {
  // Takes the counts from the last UpdateResCount; they are not worked out again here.
  exchange(mOutgoResource, mOutgoCount, mIncomeResource, mIncomeCount);
  return true;
}

void ShopItemDatabase_ItemTreasureFill::UpdateResCount() {
  if (const auto store = storeOf(mIncomeResource)) {
    // With a capacity of 1000 and 400 held this gives 600. An overfull storage, say 1200 of 1000,
    // gives 0 and not -200.
    mIncomeCount = std::max(0, store->capacity - store->amount);
  }
  // Follows the count above, so that price and goods belong together. A resource without a storage
  // keeps the count it was given.
  if (mOutgoResource == RESOURCE_Diamond) mOutgoCount = gemPrice(mIncomeResource, mIncomeCount);
}

DESCRIBE(ShopItemDatabase_ItemTreasureOnce, ShopItemDatabase_ItemTreasure) {}

DESCRIBE(ShopItemDatabase_ItemTreasurePer, ShopItemDatabase_ItemTreasure) {
  FIELDS(mIncomePerValue);
}

Ref<ShopItemCard> ShopItemDatabase_ItemTreasurePer::CreateCard(ShopItemCard* card) {
  UpdateResCount();
  return ShopItemDatabase_ItemTreasure::CreateCard(card);
}

bool ShopItemDatabase_ItemTreasurePer::OnPurchase() {
  exchange(mOutgoResource, mOutgoCount, mIncomeResource, mIncomeCount);
  return true;
}

// Nothing, and so no card, when it does not fit.
void ShopItemDatabase_ItemTreasurePer::UpdateResCount() {
  if (const auto store = storeOf(mIncomeResource)) {
    // All or nothing: 0.5 of a capacity of 1000 is 500. With 500 held it just fits and stays 500;
    // with 501 held only 499 are free, and the count becomes 0.
    const int part = num::toInt(mIncomePerValue * float(store->capacity));
    mIncomeCount = part > store->capacity - store->amount ? 0 : part;
  }
  // Runs for a count of 0 as well, so no earlier price is left over.
  if (mOutgoResource == RESOURCE_Diamond) mOutgoCount = gemPrice(mIncomeResource, mIncomeCount);
}
