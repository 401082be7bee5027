#include "shop/rewards/DailyCardUI.h"

#include "core/QELUtility.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/QELObjectID.h"
#include "ui/QuvUIUtility.h"

DESCRIBE(SystemGiftBlockUI, Component) { PARTS(m_GiftIcon, m_GiftCount, giftBox); }

void SystemGiftBlockUI::Init(int giftId, int count) {
  static constexpr std::pair<int, const char*> icons[] = {{GID_DIAMOND, "IconDiamond"},
                                                          {GID_GOLD, "IconGold"},
                                                          {GID_FOOD, "IconFood"},
                                                          {GID_IRON, "IconIron"},
                                                          {GID_PetCoin, "IconPetCoin"}};
  m_GiftCount->text(std::to_string(count));
  const auto icon = std::ranges::find(icons, giftId, &std::pair<int, const char*>::first);
  if (icon == std::end(icons)) return;
  QuvUIUtility::AutoSetAtlasBySprite(m_GiftIcon, icon->second);
  m_GiftIcon->picture(icon->second);
  if (giftBox) QELUtility::SetSpritePerfectScale(m_GiftIcon, giftBox->size());
}

void SystemGiftBlockUI::AddDepth(int n) {
  for (Widget* const widget : node().allBelow<Widget>(true)) widget->depth += n;
}

DESCRIBE(DailyCardUI, Component) {
  PARTS(itemGrids, spriteBg, txtDays, giftGold, giftOil, giftGem, btnAccept, txtNextAccept,
        txtReceived);
  HANDLERS(OnAcceptClick);
}

void DailyCardUI::setDailyConfig(const std::shared_ptr<DailyConfig>& /*row*/) { NOT_BUILT(); }

bool DailyCardUI::initData(const DailyLoginRewardEvent::Rewards& /*reply*/, int /*rewardDay*/,
                           int /*nextRewardDay*/) {
  NOT_BUILT();
}

int DailyCardUI::ItemNumber() const { NOT_BUILT(); }

int DailyCardUI::getGiftValue(int /*id*/) const { NOT_BUILT(); }

void DailyCardUI::OnAcceptClick() { NOT_BUILT(); }

DESCRIBE(DailyAchieveCardUI, Component) {
  PARTS(itemGrids, spriteBg, btnAccept, txtHint, txtBtn, noRewardsHintPos, normalHintPos);
  HANDLERS(OnAcceptClick);
}

void DailyAchieveCardUI::OnAcceptClick() { NOT_BUILT(); }
