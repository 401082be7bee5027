/*
 * Fills the two kinds of gift card and passes their clicks on through evtOnAcceptClick; nothing is
 * claimed here. A day card gets its row once through setDailyConfig and then its state through
 * initData, again after an answer or a claim. The achievement card is filled anew by Show, which
 * picks the row for the points itself. Both put resources into SystemGiftBlockUI blocks and items
 * into a grid through ShowItems.
 */
#include "shop/rewards/DailyCardUI.h"

#include "config/core/AssetsItem.h"
#include "config/items/BenefitConfig.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/QELUtility.h"
#include "game/objects/QELObjectID.h"
#include "game/player/Resource.h"
#include "heroes/bag/UIItemRef.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "shop/rewards/DailyAssets.h"
#include "ui/grids/UICenterGrid.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

DESCRIBE(SystemGiftBlockUI, Component) { PARTS(m_GiftIcon, m_GiftCount, giftBox); }

void SystemGiftBlockUI::Init(int giftId, int count) {
  static constexpr std::pair<int, const char*> icons[] = {{GID_DIAMOND, "IconDiamond"},
                                                          {GID_GOLD, "IconGold"},
                                                          {GID_FOOD, "IconFood"},
                                                          {GID_IRON, "IconIron"},
                                                          {GID_PetCoin, "medal"}};
  m_GiftCount->text(std::to_string(count));
  const auto icon = std::ranges::find(icons, giftId, &std::pair<int, const char*>::first);
  // An id outside the table still gets its count, but keeps the picture it had.
  if (icon == std::end(icons)) return;
  QuvUIUtility::AutoSetAtlasBySprite(m_GiftIcon, icon->second);
  m_GiftIcon->picture(icon->second);
  if (giftBox) QELUtility::SetSpritePerfectScale(m_GiftIcon, giftBox->size());
}

void SystemGiftBlockUI::AddDepth(int n) {
  for (Widget* const widget : node().allBelow<Widget>(true)) widget->depth += n;
}

// Adds icons to the grid without removing earlier ones, so a caller that fills it again must
// destroy what it got back. Items without a sample or an icon are skipped, so the result can be
// shorter than the list.
static std::vector<Ref<UIItemRef>> ShowItems(const std::vector<std::shared_ptr<AssetsItem>>& items,
                                             UICenterGrid& grid) {
  std::vector<Ref<UIItemRef>> icons;
  for (const auto& item : items) {
    const auto sample = ItemDataManager::Instance()->newDefaultItem(item->item_code, item->level);
    if (!sample) continue;
    sample->IsSample(true);
    sample->stack = item->stack;
    const Ref<UIItemRef> icon =
        ItemDataManager::Instance()->createTemporaryUIItemRef(sample, &grid.node(), nullptr);
    if (!icon) continue;
    icon->node().setLayer(grid.node().layer);
    icons.push_back(icon);
  }
  grid.repositionNow = true;
  return icons;
}

DESCRIBE(DailyCardUI, Component) {
  PARTS(itemGrids, spriteBg, txtDays, giftGold, giftOil, giftGem, btnAccept, txtNextAccept,
        txtReceived);
  HANDLERS(OnAcceptClick);
}

// Has to run before initData, which reads the row without a check. The item icons are not kept
// here, so a second call would add another set beside the first.
void DailyCardUI::setDailyConfig(const std::shared_ptr<DailyConfig>& row) {
  mDailyCfg = row;
  for (const auto& [block, id] : {std::pair(giftGold, GID_GOLD), std::pair(giftOil, GID_FOOD),
                                  std::pair(giftGem, GID_DIAMOND)}) {
    block->node().active(getGiftValue(id) > 0);
    block->Init(id, getGiftValue(id));
  }
  ShowItems(row->items, *itemGrids);
}

bool DailyCardUI::initData(const DailyLoginRewardEvent::Rewards& reply, int rewardDay,
                           int nextRewardDay) {
  const int day = mDailyCfg->day;
  txtDays->text(text::format(LangMappingKeys::DAILY_Days(), {day}));
  // With rewardDay 3 and nextRewardDay 4, day 3 is due, days 1 and 2 are received, and day 4 has
  // no button yet. Once day 3 is claimed, rewardDay is -1 and reply.day 3: day 4 is coming, with a
  // grey button that takes no touch, and days 1 to 3 are received.
  const bool coming = rewardDay < 0 && day == nextRewardDay,
             due = rewardDay >= 1 && day == rewardDay;
  btnAccept->active(coming || due);
  if (auto* const touch = btnAccept->get<BoxCollider>()) touch->enabled(due);
  for (Image* const plate : btnAccept->allBelow<Image>(true)) plate->grey = due ? 0 : 1;
  // When day 1 is due again after a full cycle, rewardDay - 1 is 0, so no card counts as received,
  // though reply.day is still the last day.
  const bool received = !coming && !due && day <= (rewardDay >= 1 ? rewardDay - 1 : reply.day);
  txtReceived->node().active(received);
  spriteBg->grey = received ? 1 : 0;
  txtNextAccept->node().active(coming || due);
  txtNextAccept->text(LangMappingKeys::GetString(coming ? "DAILY_WillAccept" : "DAILY_Accept"));
  return due;
}

int DailyCardUI::ItemNumber() const {
  return mDailyCfg ? static_cast<int>(mDailyCfg->items.size()) : 0;
}

int DailyCardUI::getGiftValue(int id) const {
  if (!mDailyCfg) return 0;
  return id == GID_DIAMOND ? mDailyCfg->gem
         : id == GID_GOLD  ? mDailyCfg->gold
         : id == GID_FOOD  ? mDailyCfg->oil
                           : 0;
}

void DailyCardUI::OnAcceptClick() { evtOnAcceptClick(this); }

DESCRIBE(DailyAchieveCardUI, Component) {
  PARTS(itemGrids, spriteBg, btnAccept, txtHint, txtBtn, noRewardsHintPos, normalHintPos);
  HANDLERS(OnAcceptClick);
}

static int GiftOf(Resource resource) {
  switch (resource) {
    case RESOURCE_Gold:
      return GID_GOLD;
    case RESOURCE_Food:
      return GID_FOOD;
    case RESOURCE_Iron:
      return GID_IRON;
    default:
      return GID_DIAMOND;
  }
}

void DailyAchieveCardUI::Show(int achieve) {
  const DailyAssets& table = *DailyAssets::Instance();
  mAchieveCfg = achieve < 0 ? nullptr : table.GetAchieveConfigByAchieve(achieve);
  const int next = table.GetNextAchieveVal(achieve);
  // With rows at 10 and 30 and 15 points the hint ends in 15/30; past the last row the slash and
  // the goal are left out.
  txtHint->text(achieve < 0 ? LangMappingKeys::DAILY_Received()
                            : fmt::format("{} {}{}", LangMappingKeys::GetString("DAILY_LblAchieve"),
                                          achieve, next > 0 ? fmt::format("/{}", next) : ""));
  txtHint->node().localPosition(mAchieveCfg ? normalHintPos : noRewardsHintPos);
  txtBtn->text(LangMappingKeys::DAILY_Accept());
  btnAccept->active(mAchieveCfg != nullptr);

  // Looked up once and reused by later calls; the grid needs as many blocks as the longest row has
  // resources.
  if (mSystemGifts.empty()) {
    for (auto* const block : itemGrids->node().allBelow<SystemGiftBlockUI>(true)) {
      mSystemGifts.emplace_back(block);
    }
  }
  const std::size_t resources = mAchieveCfg ? mAchieveCfg->resCfgs.size() : 0;
  for (std::size_t i = 0; i < mSystemGifts.size(); ++i) {
    mSystemGifts[i]->node().active(i < resources);
    if (i >= resources) continue;
    const ResConfig& gift = *mAchieveCfg->resCfgs[i];
    mSystemGifts[i]->Init(GiftOf(gift.res), gift.number);
  }
  // The old icons go first, so the grid does not hold two sets; the exchange also empties the list
  // when there is no row to refill it.
  for (const Ref<UIItemRef>& icon : std::exchange(mItemGifts, {})) icon->node().destroyNow();
  if (mAchieveCfg) mItemGifts = ShowItems(mAchieveCfg->itemCfgs, *itemGrids);
  itemGrids->repositionNow = true;
}

void DailyAchieveCardUI::OnAcceptClick() { evtOnAcceptClick(this); }
