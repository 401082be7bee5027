/*
 * Sells a timed shield for gems in two steps. OnPurchase checks that the player can pay and hands
 * the gem prompt a step with copies of the id, price and duration; nothing is bought yet. When the
 * step's Confirm runs, it stamps the item's purchase time, sets the shield, closes the shop and
 * logs the sale.
 */
#include "shop/catalogue/ItemShield.h"

#include "channels/sharing/FlurryManager.h"
#include "config/items/QELItemConf.h"
#include "core/json/PayByServerInterfaceAttribute.h"
#include "game/AtHand.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QuvGameManager.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "shop/window/ShopItemCard.h"
#include "shop/window/ShopUI.h"
#include "ui/hud/BuildUI.h"

// The backend takes the gems when it hears of the shield.
DESCRIBE(ShopItemDatabase_ItemShield::CConfirmUseDiamond, GemPromptBox_IConfirmUseDiamond) {
  CLASS_MARK(CustomAttributes::PayByServerInterfaceAttribute{});
}

void ShopItemDatabase_ItemShield_CConfirmUseDiamond::Confirm() {
  const Ref<PlayerManager> players = PlayerManager::instance();
  // Without a record for this item there is no time to stamp, but the shield is still set.
  if (const std::shared_ptr<Conf::QELItemConf> bought = players->GetItemData(mId)) {
    bought->lastBuyTime = serverNow();
    bought->isDirty = 1;
    players->SetItemData(bought);
  }
  SnsGlobal::instance()->SetPlayerShield(mRemainTime);
  QuvGameManager::instance()->buildUI->shopUI->OnCloseClick();
  SnsGameManager::instance()->UseGemCheck();
  FlurryManager::Instance()->LogEvent(FlurryManager::FEvent::BuyShield, "gem",
                                      std::to_string(mPrice));
}

Ref<ShopItemCard> ShopItemDatabase_ItemShield::CreateCard(ShopItemCard* card) {
  // Shared(this) throws unless a shared_ptr already owns the item.
  card->Init(Shared(this), true);
  card->OnInited(shared_from_this());
  return card;
}

bool ShopItemDatabase_ItemShield::OnPurchase() {
  if (CanPay(RESOURCE_Diamond, mDiamondCost)) {
    QuvGameManager::instance()->gemPrompUI->ConfirmUseDiamond(
        std::make_shared<CConfirmUseDiamond>(mId, mDiamondCost, mRemainTime));
  }
  // False on both paths: either the player cannot pay, or the prompt carries on.
  return false;
}

DESCRIBE(ShopItemDatabase_ItemShield, ShopItemDatabase_ItemBase) { FIELDS(mIcon); }
