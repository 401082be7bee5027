/*
 * Fills a card that sells either a treasure pack or an app store offer, and handles its taps. A
 * pack goes through CheckTreasure, _Init and ShowTreasure, with onFrame counting down while it
 * waits. An offer uses the red packet's labels instead and hides the resource and time parts.
 * Since a card may change between the two, each Init sets the parts that the other one uses.
 */
#include "shop/window/ShopItemCard_Treasure.h"

#include "config/items/QELItemConf.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "shop/catalogue/AppStoreConfig.h"
#include "shop/catalogue/ItemTreasure.h"
#include "shop/window/ShopUI.h"
#include "ui/hud/BuildUI.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

DESCRIBE(ShopItemCard_Treasure, ShopItemCard) {
  PARTS(m_Icon, m_CooldownText, m_IncomeResourceIcon, m_IncomeResourceCount, m_IncomInfo,
        gpRedPacket);
}

void ShopItemCard_Treasure::Init(const std::shared_ptr<ShopItemDatabase_ItemTreasure>& item,
                                 bool isAvailable) {
  gpRedPacket->active(false);
  const TreasureState state = CheckTreasure(*item, isAvailable, m_CooldownText);
  mItemData = state.bought;
  mLastUpdateTime = 0;
  // onFrame is needed only while a cooldown runs; a pack that is ready or has no record leaves it
  // off.
  enabled(state.waits);
  _Init(item, state.available);
  m_Icon->picture(item->mIconName);
  m_IncomInfo->text(LangMappingKeys::GetString("IN_" + enumText(item->Id())));
  ShowTreasure(*item, m_IncomeResourceIcon, m_IncomeResourceCount);
}

void ShopItemCard_Treasure::Init(const std::shared_ptr<Conf::AppStoreConfig>& item) {
  enabled(false);
  _Init(item, true);
  m_OutgoResourceCount->text(item->sale_str);
  // The store's price text has no resource to compare, so the colour is set directly.
  m_OutgoResourceCount->color = sNormalResourceColor;
  m_Icon->picture(item->icon);
  m_IncomInfo->text("");
  gpRedPacket->active(true);
  QuvUIUtility::SetLabel(gpRedPacket, "lbl_Title", LangMappingKeys::GetStringEx(item->title));
  QuvUIUtility::SetLabel(gpRedPacket, "lbl_Info", LangMappingKeys::GetStringEx(item->desc));
  // The casts give the list one element type, as these parts are images and labels.
  for (Component* part : {static_cast<Component*>(m_OutgoResourceIcon.get()),
                          static_cast<Component*>(m_IncomeResourceIcon.get()),
                          static_cast<Component*>(m_IncomeResourceCount.get()),
                          static_cast<Component*>(m_TimeLabel.get())}) {
    part->node().active(false);
  }
  m_CooldownText->active(false);
  m_BtnInfo->active(false);
}

void ShopItemCard_Treasure::OnClick() {
  // There is no turned side to check here, and a tap that finds the cooldown over rebuilds the
  // card without buying; the next tap buys.
  if (!mEnabled) {
    TellWhyNot();
  } else if (mData->OnPurchase()) {
    const Ref<ShopUI>& shop = QuvGameManager::instance()->buildUI->shopUI;
    if (mData->MultiPurchase()) {
      // Refreshes the prices on the treasure cards, where the base class asks for the other cards.
      shop->ReInitTreasureCardsResource();
    } else {
      shop->OnCloseClick();
    }
  }
}

void ShopItemCard_Treasure::onFrame() { ShowCooldown(mItemData.get(), mLastUpdateTime); }
