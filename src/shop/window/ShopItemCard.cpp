/*
 * Common behaviour of the shop's cards: hold one piece of goods, show its price, and turn a tap
 * into a purchase, a turn of the card or a red tip. A derived card fills its parts in Init and
 * calls _Init there, which stores the goods in mData and sets mEnabled. OnClick and TellWhyNot use
 * mData without a check, so _Init must have run before a tap arrives. CheckTreasure decides
 * whether a pack is shown and can be bought, ShowTreasure draws it, and ShowCooldown refreshes the
 * time left from the derived cards' onFrame.
 */
#include "shop/window/ShopItemCard.h"

#include "config/buildings/TownLimitedConfManager.h"
#include "config/items/QELItemConf.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/Purse.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "scripting/QelCsProxy.h"
#include "shop/catalogue/ItemBase.h"
#include "shop/catalogue/ItemShield.h"
#include "shop/catalogue/ItemTreasure.h"
#include "shop/window/ShopItemCardAnimation.h"
#include "shop/window/ShopUI.h"
#include "tutorial/TutRoot.h"
#include "ui/controls/UIDisabled.h"
#include "ui/hud/BuildUI.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

DESCRIBE(ShopItemCard, Component) {
  PARTS(m_ItemName, m_TimeLabel, m_OutgoResourceCount, m_OutgoResourceIcon, m_BtnInfo, m_Intro);
  HANDLERS(OnClick, OnInfoClick, OnInited);
}

void ShopItemCard::OnClick() {
  // The name is out of the scene while the description side is up, so such a tap turns the card
  // back and buys nothing.
  if (!m_ItemName->node().activeInScene()) {
    Ref(get<ShopItemCardAnimation>())->PlayAnimation(false);
  } else if (!mEnabled) {
    TellWhyNot();
    // TellWhyNot may have built the card anew and enabled it, because a cooldown ended since the
    // last Init. The same tap then goes on to buy.
    if (mEnabled) OnClick();
  } else if (mData->OnPurchase()) {
    const Ref<ShopUI>& shop = QuvGameManager::instance()->buildUI->shopUI;
    // Goods that can be bought repeatedly keep the shop open, and the other cards must recolour
    // their prices because the purse has changed.
    if (mData->MultiPurchase()) {
      shop->ReInitOtherCardsResource();
    } else {
      shop->OnCloseClick();
    }
  }
}

void ShopItemCard::TellWhyNot() {
  const QELObjectID id = mData->Id();
  if (const auto* building = dynamic_cast<ShopItemDatabase_ItemBuilding*>(mData.get())) {
    const auto limit = Conf::TownLimitedConfManager::Instance()->GetData(id);
    if (building->IsDecoration() || !limit) return;
    showRedTip(limit->IsMax()
                   ? LangMappingKeys::IST_MAXCOUNT()
                   : text::format(LangMappingKeys::IST_LEVELLIMIT(), {limit->Requirement()}));
    return;
  }
  if (!dynamic_cast<ShopItemDatabase_ItemShield*>(mData.get()) &&
      !dynamic_cast<ShopItemDatabase_ItemTreasureCooldown*>(mData.get())) {
    return;
  }
  // Shields and cooldown packs share this path. Without a purchase record the time left can't be
  // worked out, so the tip reports a data error instead.
  const auto bought = PlayerManager::instance()->GetItemData(id);
  if (!bought) {
    showRedTip(LangMappingKeys::IRT_DATA_STATUS_ERROR());
  } else if (const int left = CooldownLeft(*bought); left >= 0) {
    showRedTip(
        text::format(LangMappingKeys::IST_SHIELDCOOLDOWN(), {QELUtility::ConvertToString(left)}));
  } else {
    mData->CreateCard(this);  // it can be bought by now
  }
}

int ShopItemCard::CooldownLeft(const Conf::QELItemConf& bought) {
  // With a cooldown of 3600 bought at 1000, the result at 2000 is 2600. At 4600 it is 0, which
  // still counts as waiting; at 4601 it is -1 and the goods are ready.
  return bought.coolDownTime + bought.lastBuyTime - serverNow();
}

void ShopItemCard::IsFree(bool free) {
  mIsFree = free;
  // Passing false clears the flag but doesn't bring a hidden card back.
  if (free) node().active(false);
}

void ShopItemCard::Enable() {
  // The flag decides what OnClick does and the parts below carry the look, so both change together
  // here and in Disable.
  mEnabled = true;
  for (UIDisabled2* part : node().allBelow<UIDisabled2>(true)) part->Enable();
}

void ShopItemCard::Disable() {
  mEnabled = false;
  for (UIDisabled2* part : node().allBelow<UIDisabled2>(true)) part->Disable();
}

void ShopItemCard::CheckResource(Resource resource, int count) {
  // Only the colour changes. A card whose price is too high stays enabled and still passes the tap
  // to OnPurchase.
  m_OutgoResourceCount->color =
      Purse::canPay({resource, count}) ? sNormalResourceColor : sUnavailableResourceColor;
}

void ShopItemCard::OnInfoClick() {
  if (!TutRoot::sTutorialMode()) Ref(get<ShopItemCardAnimation>())->PlayAnimation(true);
}

int ShopItemCard::GetItemId() const {
  return dynamic_cast<ShopItemDatabase_ItemBuilding*>(mData.get()) ? mData->Id() : ID_None;
}

void ShopItemCard::OnInited(const std::shared_ptr<ShopItemDatabase_ItemBase>& item) {
  QuvLua::QelCsProxy::Instance()->CallModuleMethod("LuaUi.ShopItemCard", "OnInited",
                                                   {instanceOf(this), Value::from(item)});
}

void ShopItemCard::_Init(const std::shared_ptr<ShopItemDatabase_ItemBase>& item, bool isAvailable) {
  // A card used before may have been left on its description, and OnClick would then take the
  // first tap as a wish to turn it back.
  Ref(get<ShopItemCardAnimation>())->Reset();
  mData = item;
  if (isAvailable) {
    Enable();
  } else {
    Disable();
  }
}

void ShopItemCard::ShowPrice(Resource resource, int price) {
  m_OutgoResourceIcon->node().active(true);
  m_OutgoResourceIcon->picture(QuvUIUtility::ConvertResourceType2Constant(resource));
  m_OutgoResourceCount->text(std::to_string(price));
  CheckResource(resource, price);
}

ShopItemCard::TreasureState ShopItemCard::CheckTreasure(const ShopItemDatabase_ItemTreasure& item,
                                                        bool isAvailable, Node* cooldownText) {
  TreasureState state;
  state.available = isAvailable;
  state.bought = PlayerManager::instance()->GetItemData(item.Id());
  bool isShown = item.IncomeCountValue() != 0;
  if (dynamic_cast<const ShopItemDatabase_ItemTreasureOnce*>(&item)) {
    // A pack sold once also needs a record with no purchase in it; while the record is absent the
    // pack stays hidden.
    isShown = isShown && state.bought && state.bought->lastBuyTime == 0;
  }
  const auto* const again = dynamic_cast<const ShopItemDatabase_ItemTreasureCooldown*>(&item);
  if (again) {
    // The caller's isAvailable is overridden for cooldown packs. Without a record the pack is
    // neither available nor waiting, so the derived cards start no countdown.
    state.available = state.bought && CooldownLeft(*state.bought) < 0;
    state.waits = state.bought && !state.available;
  }
  node().active(isShown);
  if (cooldownText) cooldownText->active(again != nullptr);
  if (m_TimeLabel) {
    m_TimeLabel->node().active(again != nullptr);
    // This is the full length of the cooldown; ShowCooldown replaces it with the time left if the
    // pack is waiting.
    if (again) m_TimeLabel->text(QELUtility::ConvertToString(again->Cooldown()));
  }
  return state;
}

void ShopItemCard::ShowTreasure(const ShopItemDatabase_ItemTreasure& item, Image* incomeIcon,
                                Label* incomeCount) {
  incomeIcon->node().active(true);
  incomeIcon->picture(QuvUIUtility::ConvertResourceType2Constant(item.IncomeResource()));
  incomeCount->node().active(true);
  incomeCount->text(item.IncomeCount());
  m_BtnInfo->active(false);
  if (item.IsIABTreasure()) {
    m_OutgoResourceIcon->node().active(false);
    m_OutgoResourceCount->text(item.OutgoCount());
    // The price is a ready text with no resource to compare, so the red that an earlier price may
    // have left has to be cleared by hand.
    m_OutgoResourceCount->color = sNormalResourceColor;
  } else {
    ShowPrice(item.OutgoResource(), item.OutgoCountValue());
  }
}

void ShopItemCard::ShowCooldown(const Conf::QELItemConf* bought, float& lastUpdate) {
  const float now = float(Clock::realNow());
  // A lastUpdate of 0 lets the first call through at once. After an update at 100, a call at 159
  // is skipped and one at 160 writes again.
  if (!bought || !m_TimeLabel || (lastUpdate > 0 && now - lastUpdate < 60)) return;
  lastUpdate = now;
  const int left = CooldownLeft(*bought);
  m_TimeLabel->text(left >= 0 ? QELUtility::ConvertToString(left) : "");
}
