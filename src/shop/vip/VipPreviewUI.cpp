/*
 * Shows the VIP levels as a row of cards in a scroll panel, with a bar for the progress to the
 * next level. Open makes the window once, fills it with a card for each row of the table and
 * starts a short countdown; onFrame ends the countdown by filling the bar and scrolling to the
 * player's card. The two arrow handlers only set up a glide through Glide, and onFrame then
 * carries it out frame by frame. Scroll places are shares of the row, from 0 for the first card to
 * 1 for the last.
 */
#include "shop/vip/VipPreviewUI.h"

#include "config/shop/VipConf.h"
#include "config/shop/VipConfManager.h"
#include "engine/object/Node.h"
#include "engine/store/Settings.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/ScrollPanel.h"
#include "engine/widgets/Slider.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "scripting/QelCsProxy.h"
#include "shop/vip/PrivilegeCard.h"
#include "shop/window/ShopUI.h"
#include "ui/hud/OptionUI.h"
#include "ui/windows/PrefabAssets.h"

using Conf::LangMappingKeys;

DESCRIBE(VipPreviewUI::UIVipBar) { FIELDS(txtVipVal, txtVipPro, sliderVip); }

void VipPreviewUI_UIVipBar::RefreshUI(int curCost) {
  Conf::VipConfManager& table = *Conf::VipConfManager::Instance();
  const int level = table.GetVipLevel(curCost);
  const auto next = table.GetNextVipByLevel(level);
  // Zero stands for no next level. The slider is then full, and the test below keeps the zero out
  // of the division. Otherwise 300 paid of 1200 gives 0.25, counted from zero and not from the
  // present level's cost.
  const int cost = next ? next->cost : 0;
  txtVipVal->text(text::format(LangMappingKeys::VIP_Name(), {level}));
  sliderVip->value(cost > 0 ? float(curCost) / float(cost) : 1);
  // A player who has never touched the option counts as having it on. When it is off the label is
  // emptied, not hidden.
  const bool shown = Settings::integer(OptionUI::cPPShowVip, 1) >= 1;
  txtVipPro->text(shown ? text::format(LangMappingKeys::VIP_NextRatio(), {curCost, cost}) : "");
}

DESCRIBE(VipPreviewUI, Component) {
  PARTS(RootPrevileges, pfbCard, vipBar, mCurve);
  HANDLERS(OnPreClick, OnNextClick, OnRechargeClick, Close, OnUpdateLanguage);
}

Ref<VipPreviewUI> VipPreviewUI::Open(Node* parent, int cost) {
  if (!*live<VipPreviewUI>) {
    VipPreviewUI* const window =
        Node::instantiate(PrefabAssets::Instance()->prefabVip.get(), parent);
    window->node().localPosition({});
    window->node().localScale(Vec3::one());
    window->RefreshUI(Conf::VipConfManager::Instance()->cnf_vips);
  }
  // The new window is reached through live, so onWake must have run before instantiate returns.
  VipPreviewUI& window = **live<VipPreviewUI>;
  window.node().active(true);
  window.mCost = cost;
  // onFrame counts down before it tests, so 2 means the second frame from here. MoveToCurVipPage
  // needs the panel that onStart looks up, so it cannot be called from here on a new window. A
  // reopened window gets a new countdown too and goes back to the player's card.
  window.mRefreshCount = 2;
  return *live<VipPreviewUI>;
}

void VipPreviewUI::onWake() { *live<VipPreviewUI> = this; }

void VipPreviewUI::onStart() { mCachedPanel = RootPrevileges->node().nearestAbove<ScrollPanel>(); }

void VipPreviewUI::onFrame() {
  if (mRefreshCount > 0 && --mRefreshCount == 0) {
    vipBar.RefreshUI(mCost);
    MoveToCurVipPage(mCost);
  }
  if (mStatus != PreviewSk::Moving) return;
  mElapse += Clock::frameTime();
  // The last step uses exactly 1, so the panel lands on mToPos whatever the curve ends with.
  // Before that, a share of 0.5 between 0.2 and 0.4 gives 0.3.
  const float share = mElapse < mCvTime ? mCvScale * mCurve.at(mElapse) : 1;
  mCachedPanel->position({mCurPos + share * (mToPos - mCurPos), 0});
  if (mElapse < mCvTime) return;
  mElapse = 0;
  mStatus = PreviewSk::Done;
}

void VipPreviewUI::RefreshUI(const Conf::Rows<Conf::VipConf>& table) {
  ClearVipCards();
  for (const auto& row : table) {
    PrivilegeCard* const card = Node::instantiate(pfbCard.get(), &RootPrevileges->node());
    card->node().active(true);
    card->SetVipConfig(row);
    mVipCards.emplace_back(card);
  }
  RootPrevileges->layoutWanted = true;
}

void VipPreviewUI::ClearVipCards() {
  // The list is emptied before the cards are destroyed, so mVipCards holds none of them while that
  // goes on.
  for (const Ref<PrivilegeCard>& card : std::exchange(mVipCards, {})) {
    if (card) card->node().destroyNow();
  }
}

// Only switches the window off. It stays in live with its cards, and Open uses it again.
void VipPreviewUI::Close() { node().active(false); }

// With 11 cards, card 3 is at 3 / 10 = 0.3. A number outside the row is held to its nearest end,
// and a row of one card or none gives 0 without dividing.
float VipPreviewUI::PositionOf(int card) const {
  const int last = static_cast<int>(mVipCards.size()) - 1;
  return last > 0 ? float(std::clamp(card, 0, last)) / float(last) : 0;
}

// To the card before or behind the one in view.
void VipPreviewUI::Glide(int step) {
  float highest = 0;
  for (const CurveKey& key : mCurve.keys) highest = std::max(highest, key.value);
  // Scales the curve so that its highest key counts as the whole way: a peak of 2 gives 0.5. With
  // no key above 0 the panel waits and takes the whole way in the last step.
  mCvScale = highest > 0 ? 1 / highest : 0;
  mCvTime = mCurve.end();
  mCurPos = mCachedPanel->position().x;
  const int last = static_cast<int>(mVipCards.size()) - 1;
  // Starts from the card nearest to the present place, which may lie between two cards. At 0.32
  // with 11 cards that is card 3, and a step of 1 aims at 0.4. At either end PositionOf holds the
  // goal to the row.
  mToPos = PositionOf(num::toInt(std::round(mCurPos * float(last))) + step);
  mElapse = 0;
  mStatus = PreviewSk::Moving;
}

void VipPreviewUI::OnPreClick() { Glide(-1); }

void VipPreviewUI::OnNextClick() { Glide(1); }

// The store run by scripts comes first if there is one. Otherwise the shop window is looked up
// below the ShopUI node, and Init goes before the choice of its treasure page.
void VipPreviewUI::OnRechargeClick() {
  Close();
  auto* const scripts = QuvLua::QelCsProxy::Instance();
  if (scripts->HasLuaInAppStore() > 0) return scripts->OpenLuaInAppStore();
  const Ref<Node> shop = QuvGameManager::instance()->ShopUI;
  auto* const window = shop ? shop->firstBelow<ShopUI>(true) : nullptr;
  if (!window) return;
  window->Init();
  window->OnTreasureClick();
}

void VipPreviewUI::MoveToCurVipPage(int cost) {
  const int level = Conf::VipConfManager::Instance()->GetVipLevel(cost);
  const auto own = std::ranges::find_if(
      mVipCards, [&](const Ref<PrivilegeCard>& card) { return card->Config()->level == level; });
  // Without a card for the player's level the first card is shown.
  const auto place = own == mVipCards.end() ? 0 : own - mVipCards.begin();
  mCachedPanel->position({PositionOf(static_cast<int>(place)), 0});
}

void VipPreviewUI::OnUpdateLanguage() {
  // Gives each card its own row again, by the same call that first filled it, so cards and scroll
  // place are kept.
  for (const Ref<PrivilegeCard>& card : mVipCards) card->SetVipConfig(card->Config());
}

DESCRIBE_ENUM(VipPreviewUI::PreviewSk) { MEMBERS(None, Moving, Done); }
