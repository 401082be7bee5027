/*
 * Fills a card for goods shown by a picture: packs, shields, gifts, heroes, sale items, VIP offers
 * and exchange gifts. Each Init path starts with ShowPlain, which clears what earlier goods may
 * have left, and then switches on the parts its own goods need. _Init sets whether the card can be
 * bought, so checks that may disable it afterwards have to follow it. After a purchase
 * ReInitResource recolours the price and checks the limits again, and onFrame runs the countdown
 * of packs and shields while they wait.
 */
#include "shop/window/ShopItemCard_Other.h"

#include "base/walls_and_items/DefenseItemManager.h"
#include "base/walls_and_items/WallRuneManager.h"
#include "config/buildings/WallRuneConf.h"
#include "config/items/QELItemConf.h"
#include "config/shop/VipShopItemConf.h"
#include "config/units/HeroItemConfManager.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/QELUtility.h"
#include "game/player/PlayerManager.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/data/SkinDataManager.h"
#include "inventory/items/Equipment.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "shop/catalogue/ExchangeGiftConf.h"
#include "shop/catalogue/HeroShopGift.h"
#include "shop/catalogue/ItemShield.h"
#include "shop/catalogue/ItemShopGift.h"
#include "shop/catalogue/ItemTreasure.h"
#include "shop/catalogue/ShopItemDatabase.h"
#include "ui/texts_and_pictures/AutoRefreshCoolDown.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

DESCRIBE(ShopItemCard_Other, ShopItemCard) {
  PARTS(m_Back, m_Icon, m_CooldownText, m_IncomeResourceIcon, m_IncomeResourceCount, m_PriceOff,
        m_RootBounds, m_BuiltCount);
}

namespace {

Resource resourceOf(QELPurchaseType type) { return QELUtility::ConvertPurchaseTypeToRes(type); }

// What a skin brings, and to whom.
std::string wingText(const std::string& itemCode, Color color) {
  // A default item is created just to read its benefits; an unknown code gives an empty text.
  const auto item = ItemDataManager::Instance()->newDefaultItem(itemCode, 0);
  if (!item) return "";
  std::string lines;
  for (const auto& benefit : item->Benefits()) {
    lines += text::format(QuvUIUtility::GetPropertyName(int(benefit->att)),
                          {color.hex(), "+", benefit->TVal()}) +
             "\n";
  }
  return lines + LangMappingKeys::GetString("WI_CanEquipHeroes") + "\n" +
         QuvUIUtility::GetItemHeroNames(itemCode);
}

}  // namespace

// The parts that most goods leave empty.
void ShopItemCard_Other::ShowPlain(const std::string& icon) {
  // This stops onFrame, so a countdown of earlier goods can't write into the new card. Packs and
  // shields that wait switch it on again afterwards.
  enabled(false);
  if (mCachedSize == Vec3::one()) mCachedSize = m_RootBounds->node().localScale();
  if (mHeroSoulCard) mHeroSoulCard->node().active(false);
  m_Icon->node().active(true);
  QuvUIUtility::AutoSetAtlasBySprite(m_Icon, icon);
  m_Icon->picture(icon);
  QELUtility::SetSpritePerfectScale(m_Icon, mCachedSize.xy());
  m_Back->node().active(false);
  m_CooldownText->active(false);
  m_TimeLabel->node().active(false);
  m_IncomeResourceIcon->node().active(false);
  m_IncomeResourceCount->text("");
  m_BuiltCount->text("");
  m_BtnInfo->active(true);
}

void ShopItemCard_Other::ShowTexts(QELObjectID id) {
  // Both keys are built from the enum's text: an id that reads "X" takes its name from "IN_X" and
  // its description from "INTRO_X".
  m_ItemName->text(LangMappingKeys::GetString("IN_" + enumText(id)));
  m_Intro->text(LangMappingKeys::GetString("INTRO_" + enumText(id)));
  InitPriceOff(id);
}

void ShopItemCard_Other::InitPriceOff(QELObjectID id) {
  const int off = ShopItemDatabase::GetPriceOffDataById(id);
  // Values from 0 to 99 show the label. A negative value or 100 and above hides it, though the
  // text is still written.
  m_PriceOff->node().active(off >= 0 && off < 100);
  m_PriceOff->text(fmt::format("{}%", off));
}

void ShopItemCard_Other::Init(const std::shared_ptr<ShopItemDatabase_ItemTreasure>& item,
                              bool isAvailable) {
  ShowPlain(item->mIconName);
  const TreasureState state = CheckTreasure(*item, isAvailable, m_CooldownText);
  mItemData = state.bought;
  // Zero makes ShowCooldown write the time left on the next frame instead of waiting out a minute
  // counted for earlier goods.
  mLastUpdateTime = 0;
  enabled(state.waits);
  // OnClick reads this flag after a purchase and leaves the shop open.
  item->MultiPurchase(true);
  _Init(item, state.available);
  ShowTexts(item->Id());
  // Must follow ShowPlain, since it shows the income parts hidden there and hides the info button
  // shown there.
  ShowTreasure(*item, m_IncomeResourceIcon, m_IncomeResourceCount);
}

void ShopItemCard_Other::Init(const std::shared_ptr<ShopItemDatabase_ItemShield>& item,
                              bool /*isAvailable*/) {
  ShowPlain(item->mIcon);
  mItemData = PlayerManager::instance()->GetItemData(item->Id());
  mLastUpdateTime = 0;
  // Without a record the shield is not ready and shows no time; a tap then ends in the data error
  // of TellWhyNot.
  const bool isReady = mItemData && CooldownLeft(*mItemData) < 0;
  if (mItemData) {
    m_CooldownText->active(true);
    m_TimeLabel->node().active(true);
    // The full cooldown is written first. While the shield waits, onFrame replaces it with the
    // time left; once ready, the full length stays.
    m_TimeLabel->text(QELUtility::ConvertToString(mItemData->coolDownTime));
    enabled(!isReady);
  }
  _Init(item, isReady);
  ShowTexts(item->Id());
  ShowPrice(RESOURCE_Diamond, item->DiamondCost());
}

void ShopItemCard_Other::Init(const std::shared_ptr<ShopItemDatabase_ItemShopGift>& item,
                              bool /*isAvailable*/) {
  ShowPlain(item->mIcon);
  item->MultiPurchase(true);
  // The caller's isAvailable is not used: gifts are always enabled, and a price too high just
  // turns red.
  _Init(item, true);
  ShowTexts(item->Id());
  ShowPrice(resourceOf(item->mPriceType), item->DiamondCost());
}

void ShopItemCard_Other::Init(const std::shared_ptr<ShopItemDatabase_ItemShopAttachment>& item,
                              bool isAvailable) {
  // The explicit conversion picks the overload for gifts; passing the item as it is would call
  // this method again without end.
  Init(std::shared_ptr<ShopItemDatabase_ItemShopGift>(item), isAvailable);
}

void ShopItemCard_Other::Init(const std::shared_ptr<ShopItemDatabase_HeroShopGift>& item,
                              bool isAvailable) {
  ShowPlain(item->mIcon);
  item->MultiPurchase(true);
  _Init(item, isAvailable);
  ShowTexts(item->Id());
  ShowPrice(resourceOf(item->mPriceType), item->mDiamondCost);
}

void ShopItemCard_Other::Init(const std::shared_ptr<Conf::NewShopItemConfig>& item) {
  ShowPlain(item->icon);
  item->MultiPurchase(true);
  ShowSale(*item);
  // Only wings are checked here, through the result that _Init needs.
  _Init(item, !item->IsWing() || CheckWingLimit(*item));
  // Has to come after _Init, which would enable the card again and undo the Disable inside.
  CheckDefenseItemLimit(*item);
  if (item->category == "WallRune") ShowWallRunes(*item);
  if (item->IsWing() && !item->param_2.empty()) {
    // Replaces the description that ShowSale wrote, so it must run after it.
    m_Intro->text(wingText(item->param_2, m_Intro->color));
  }
  if (item->IsHeroSoul()) ShowHeroSoul(item->param_1);
}

void ShopItemCard_Other::ShowSale(const Conf::NewShopItemConfig& item) {
  if (!item.background.empty()) {
    m_Back->node().active(true);
    m_Back->picture(item.background);
  }
  m_ItemName->text(LangMappingKeys::GetString(item.title));
  m_Intro->text(LangMappingKeys::GetString(item.desc));
  InitPriceOff(item.Id());
  ShowPrice(item.price_type, item.price);
}

bool ShopItemCard_Other::CheckWingLimit(const Conf::NewShopItemConfig& item) {
  int owned = ItemDataManager::Instance()->GetItemNumber(item.param_2);
  // With 1 among the items and a skin stack of 2, owned is 3; at a maximum of 3 the label reads
  // "3/3" and the card is refused.
  for (const auto& skin : QuvData::SkinDataManager::Instance()->PlayerSkinList()) {
    if (skin->item_code == item.param_2) owned += skin->stack;  // these have a bag of their own
  }
  m_BuiltCount->text(fmt::format("{}/{}", owned, item.MaxWingNum()));
  return owned < item.MaxWingNum();
}

void ShopItemCard_Other::CheckDefenseItemLimit(const Conf::NewShopItemConfig& item) {
  if (item.category != "DefenseItem") return;
  int most = 0;
  // param_2 holds the maximum here, while for wings the same field holds the item code. With "5"
  // and 5 owned the card is disabled.
  text::parse(item.param_2, most);
  const int owned = QuvData::DefenseItemManager::Instance()->HasDefenseItemNum(item.param_1);
  m_BuiltCount->text(
      fmt::format("{}\n{}/{}", LangMappingKeys::GetString("RT_Enchanting"), owned, most));
  if (owned >= most) Disable();
}

void ShopItemCard_Other::ShowWallRunes(const Conf::NewShopItemConfig& item) {
  QuvData::WallRuneManager& runes = *QuvData::WallRuneManager::Instance();
  const auto first = runes.FirstRuneConf();
  // The numbers only inform; reaching the required count doesn't disable the card.
  m_BuiltCount->text(fmt::format("{}\n{}/{}", LangMappingKeys::GetString("RT_Enchanting"),
                                 runes.HasWallRuneNumEx(item.param_1),
                                 first ? first->required_wall_nums : 0));
}

void ShopItemCard_Other::ShowHeroSoul(const std::string& itemCode) {
  m_Icon->node().active(false);
  // The item view is created once per card and refilled for later goods; ShowPlain hides it in
  // between.
  if (!mHeroSoulCard) {
    mHeroSoulCard = ItemDataManager::Instance()->createTemporaryUIItemRef(
        itemCode, m_Icon->node().parent(), nullptr);
  } else {
    mHeroSoulCard->itRef = ItemDataManager::Instance()->newDefaultItem(itemCode, 0);
    mHeroSoulCard->refresh(0);
  }
  if (!mHeroSoulCard) return;  // the item is unknown
  mHeroSoulCard->node().active(true);
  // The view lies on the card, and its own collider would otherwise compete for the taps that
  // should reach the card.
  if (auto* const touch = mHeroSoulCard->get<BoxCollider>()) touch->enabled(false);
  const auto row = Conf::HeroItemConfManager::Instance()->GetConf(itemCode);
  if (!row || row->ui_shop_scale < 1) return;
  // The table gives percent: 80 becomes a scale of 0.8. Values below 1 mean that no scale is set.
  const float scale = float(row->ui_shop_scale) / 100;
  mHeroSoulCard->node().localScale({scale, scale, 1});
}

void ShopItemCard_Other::Init(const std::shared_ptr<Conf::VipShopItemConf>& item) {
  ShowPlain(item->icon);
  item->MultiPurchase(true);
  _Init(item, item->available_stack > 0);
  ShowSale(*item);
  if (!item->background.empty()) {
    // ShowPlain fitted the icon to the root bounds; with a background it is fitted again, to the
    // scale of that background.
    QELUtility::SetSpritePerfectScale(m_Icon, m_Back->node().localScale().xy());
  }
  m_CooldownText->active(true);
  m_TimeLabel->node().active(true);
  // This countdown is driven by a component of its own, so onFrame stays off and mItemData plays
  // no part.
  auto* const countdown = QuvUI::AutoRefreshCoolDown::AddCoolDown(m_TimeLabel);
  countdown->SetPreText("");
  countdown->SetEndTime(item->RefreshTime());
}

void ShopItemCard_Other::Init(const std::shared_ptr<Conf::ExchangeGiftConf>& item) {
  ShowPlain(item->icon);
  _Init(item, true);
  m_OutgoResourceIcon->node().active(false);
  m_OutgoResourceCount->text(item->pay_str);
  // The payment text is not compared with the purse, so a red left by earlier goods must be reset
  // here.
  m_OutgoResourceCount->color = sNormalResourceColor;
  m_ItemName->text(LangMappingKeys::GetStringEx(item->title));
  m_Intro->text(LangMappingKeys::GetStringEx(item->description));
  InitPriceOff(item->Id());
}

void ShopItemCard_Other::ReInitResource() {
  if (auto* pack = dynamic_cast<ShopItemDatabase_ItemTreasure*>(mData.get())) {
    // Packs with a ready price text have no resource to check and keep their normal colour.
    if (!pack->IsIABTreasure()) CheckResource(pack->OutgoResource(), pack->OutgoCountValue());
  } else if (auto* gift = dynamic_cast<ShopItemDatabase_ItemShopGift*>(mData.get())) {
    CheckResource(resourceOf(gift->mPriceType), gift->DiamondCost());
  } else if (auto* hero = dynamic_cast<ShopItemDatabase_HeroShopGift*>(mData.get())) {
    if (hero->mHeroID == HID_Anthony) return;  // has no price
    CheckResource(resourceOf(hero->mPriceType), hero->mDiamondCost);
  } else if (dynamic_cast<ShopItemDatabase_ItemShield*>(mData.get())) {
    mData->CreateCard(this);  // when it was bought last may be known only now
  } else if (auto* sale = dynamic_cast<Conf::NewShopItemConfig*>(mData.get())) {
    CheckResource(sale->price_type, sale->price);
    // The purchase just made may have used up the last free place. These checks can disable the
    // card but never enable it.
    if (sale->IsWing() && !CheckWingLimit(*sale)) Disable();
    CheckDefenseItemLimit(*sale);
  }
}

void ShopItemCard_Other::onFrame() { ShowCooldown(mItemData.get(), mLastUpdateTime); }
