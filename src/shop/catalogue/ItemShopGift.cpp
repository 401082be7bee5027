/*
 * Sells bag items and heroes by one route. OnPurchase checks for the shrine and for room in the
 * bag, then pay checks the price and either asks the player or buys at once. The prompt's Confirm
 * and the OnExchargeResReceived callback both end in the static buyItemShopGift, which repeats the
 * two checks and hands on a request with the item's id. Items and heroes differ in the type of
 * that request and in how the card is filled.
 */
#include "shop/catalogue/ItemShopGift.h"
#include "api/items/BuyItemEvent.h"
#include "base/scene/BuildSceneManager.h"
#include "core/json/PayByServerInterfaceAttribute.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "game/player/Purse.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "shop/catalogue/HeroShopGift.h"
#include "shop/window/ShopItemCard.h"

using Conf::LangMappingKeys;

namespace {

// Asks for the price in the way of its resource: iron and gems with a question, others at once.
void pay(QELPurchaseType type, int price, const Delegate<void(const Value&)>& buy,
         const GemPromptBox::Callback& step, bool multiPurchase) {
  // Both the check and the choice of question go by resource, so the price type is converted
  // first.
  const Resource resource = QELUtility::ConvertPurchaseTypeToRes(type);
  // A false answer ends the attempt here; buy is handed over with the check as a callback.
  if (!ownCity()->HasEnoughResourceEx({resource, price}, buy, {})) return;
  const Ref<GemPromptBox>& prompt = QuvGameManager::instance()->gemPrompUI;
  if (resource == RESOURCE_Iron) {
    prompt->ConfirmUseRes(step, LangMappingKeys::PM_CONFIRMUPGRADE(), resource);
  } else if (resource == RESOURCE_Diamond) {
    prompt->ConfirmUseDiamond(step, LangMappingKeys::WM_USEDIAMOND(), multiPurchase);
  } else {
    // The same delegate as above, with an empty value, which both receivers ignore.
    buy({});
  }
}

bool hasShrine() {
  if (ownCity()->shrine()) return true;
  showTip(LangMappingKeys::ITEM_NoHeroHint());
  return false;
}

// Fits a request type whose shop_code takes an id; used here for BuyItemEvent and InvBuyHeroEvent.
template <class Request>
std::shared_ptr<Request> purchaseOf(QELObjectID id) {
  const auto request = std::make_shared<Request>();
  request->shop_code = id;
  return request;
}

}  // namespace

DESCRIBE(ShopItemDatabase_ItemShopGift::CConfirmUseDiamond, GemPromptBox_IConfirmUseDiamond) {
  CLASS_MARK(CustomAttributes::PayByServerInterfaceAttribute{});
}

void ShopItemDatabase_ItemShopGift_CConfirmUseDiamond::Confirm() {
  ShopItemDatabase_ItemShopGift::buyItemShopGift(mId);
}

DESCRIBE(ShopItemDatabase_ItemShopGift, ShopItemDatabase_ItemBase) { FIELDS(mIcon, mPriceType); }

Ref<ShopItemCard> ShopItemDatabase_ItemShopGift::CreateCard(ShopItemCard* card) {
  card->Init(Shared(this), true);
  card->OnInited(shared_from_this());
  return card;
}

bool ShopItemDatabase_ItemShopGift::OnPurchase() {
  // Settled before any question about the price; without a shrine the bag is not looked at, so
  // only one hint appears.
  if (!hasShrine() || !HasRoomInBag()) return true;
  // The step is made whatever the price is in, but pay uses it only for iron and gems.
  pay(mPriceType, mDiamondCost,
      {Shared(this), &ShopItemDatabase_ItemShopGift::OnExchargeResReceived},
      std::make_shared<CConfirmUseDiamond>(mId, mDiamondCost), mMultiPurchase);
  return true;
}

void ShopItemDatabase_ItemShopGift::buyItemShopGift(QELObjectID id) {
  // Checked again, because the bag may have filled up by the time the player answers the prompt.
  if (hasShrine() && HasRoomInBag()) Buy(purchaseOf<BuyItemEvent>(id));
}

void ShopItemDatabase_ItemShopGift::OnExchargeResReceived(const Value& /*argument*/) {
  buyItemShopGift(mId);
}

DESCRIBE(ShopItemDatabase_ItemShopAttachment, ShopItemDatabase_ItemShopGift) {}

// The body repeats the parent's, but Shared(this) is typed as the attachment here, so Init
// receives that type and not ItemShopGift.
Ref<ShopItemCard> ShopItemDatabase_ItemShopAttachment::CreateCard(ShopItemCard* card) {
  card->Init(Shared(this), true);
  card->OnInited(shared_from_this());
  return card;
}

DESCRIBE(ShopItemDatabase_HeroShopGift::CConfirmUseDiamond, GemPromptBox_IConfirmUseDiamond) {
  CLASS_MARK(CustomAttributes::PayByServerInterfaceAttribute{});
}

void ShopItemDatabase_HeroShopGift_CConfirmUseDiamond::Confirm() {
  ShopItemDatabase_HeroShopGift::buyItemShopGift(mId);
}

DESCRIBE(ShopItemDatabase_HeroShopGift, ShopItemDatabase_ItemBase) {
  FIELDS(mDiamondCost, mIcon, mPriceType, mHeroID);
}

// Shown until the player has the hero. One of them comes with a VIP level instead.
Ref<ShopItemCard> ShopItemDatabase_HeroShopGift::CreateCard(ShopItemCard* card) {
  const bool isVipHero = mHeroID == HID_Anthony;
  card->node().active(!::player().heroDict.contains(mHeroID));
  card->Init(Shared(this), !isVipHero);
  if (isVipHero) {
    // Done between Init and OnInited, so OnInited already meets the VIP text.
    card->m_OutgoResourceIcon->node().active(false);
    card->m_OutgoResourceCount->text("vip13");
    card->m_OutgoResourceCount->color = ShopItemCard::sNormalResourceColor;
  }
  card->OnInited(shared_from_this());
  return card;
}

bool ShopItemDatabase_HeroShopGift::OnPurchase() {
  if (!hasShrine() || !HasRoomInBag()) return true;
  // The last false goes to the gem question whatever mMultiPurchase holds.
  pay(mPriceType, mDiamondCost,
      {Shared(this), &ShopItemDatabase_HeroShopGift::OnExchargeResReceived},
      std::make_shared<CConfirmUseDiamond>(mId, mDiamondCost), false);
  return true;
}

void ShopItemDatabase_HeroShopGift::buyItemShopGift(QELObjectID id) {
  if (hasShrine() && HasRoomInBag()) Buy(purchaseOf<InvBuyHeroEvent>(id));
}

void ShopItemDatabase_HeroShopGift::OnExchargeResReceived(const Value& /*argument*/) {
  buyItemShopGift(mId);
}
