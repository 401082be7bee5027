/*
 * Puts a row of the VIP shop on its card and carries a purchase from the click to the request.
 * OnPurchase buys at once or, when the price is in iron or diamonds, first opens a prompt that
 * holds the row and whose Confirm goes on to BuyNewShopVipItem. The card remembered by CreateCard
 * is the one that the purchase's callback disables.
 */
#include "config/shop/VipShopItemConf.h"

#include "base/scene/BuildSceneManager.h"
#include "core/json/PayByServerInterfaceAttribute.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/player/PlayerData.h"
#include "game/player/Purse.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "shop/catalogue/NewshopBuyItem.h"
#include "shop/window/ShopItemCard.h"
#include "shop/window/ShopUI.h"

namespace Conf {

DESCRIBE(VipShopItemConf, NewShopItemConfig) { FIELDS(available_stack); }

static ::ShopUI& shopWindow() { return *QuvGameManager::instance()->ShopUI->get<::ShopUI>(); }

Ref<ShopItemCard> VipShopItemConf::CreateCard(ShopItemCard* card) {
  const auto self = std::static_pointer_cast<VipShopItemConf>(shared_from_this());
  card->Init(self);
  card->OnInited(self);
  // The card stays hidden when the player's heroes already include this id.
  card->node().active(!::player().heroDict.contains(Id()));
  return mCachedCard = card;
}

bool VipShopItemConf::OnPurchase() {
  if (category == "Building") return BuyBuilding();
  if (!HasRoomInBag() || !ownCity()->HasEnoughResource({price_type, price}))
    return true;  // the player has been told
  if (price_type == RESOURCE_Iron || price_type == RESOURCE_Diamond) {
    // The prompt shares ownership, so the row lives on if the shop's list is replaced before the
    // player confirms.
    const auto self = std::static_pointer_cast<VipShopItemConf>(shared_from_this());
    QuvGameManager::instance()->gemPrompUI->ConfirmUseRes(
        std::make_shared<CConfirmUseDiamond>(self, price),
        price_type == RESOURCE_Iron ? LangMappingKeys::PM_CONFIRMUPGRADE()
                                    : LangMappingKeys::WM_USEDIAMOND(),
        price_type);
  } else {
    BuyNewShopVipItem();
  }
  if (category == "Hero") shopWindow().OnCloseClick();
  return true;
}

// The room is checked again because Confirm comes here later than OnPurchase did, and the bag may
// have filled meanwhile.
void VipShopItemConf::BuyNewShopVipItem() {
  if (!HasRoomInBag()) return;
  // The page that is open decides the kind of request, not the row's own category.
  const bool pet = shopWindow().VipSk() == ::ShopUI::VipShopSk::Pet;
  const std::shared_ptr<NewshopBuyVipItem> purchase =
      pet ? std::make_shared<NewshopBuyVipPet>() : std::make_shared<NewshopBuyVipItem>();
  purchase->SetSendArguments(mIndex, shop_code);
  payWithArenaCoins(*purchase, price_type, price);
  Buy(purchase, {shared_from_this(), [this] {
                   // A row that never made a card has none to disable.
                   if (mCachedCard) mCachedCard->Disable();
                 }});
}

DESCRIBE(VipShopItemConf::CConfirmUseDiamond, GemPromptBox::IConfirmUseDiamond) {
  CLASS_MARK(CustomAttributes::PayByServerInterfaceAttribute{});
}

void VipShopItemConf::CConfirmUseDiamond::Confirm() { mData->BuyNewShopVipItem(); }

}  // namespace Conf
