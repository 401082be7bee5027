/*
 * Runs the stardust lottery on top of the base machine, with one tab for each gift group that the
 * backend returns. SendRequestEvent fetches the groups, OnGiftsReceived stores them and FillTabs
 * builds the tabs. After a short wait SelectFirstTab picks one, and OnCheckboxClick turns it into
 * the current coin and awards. A spin then sends that coin's guid with the time from the stored
 * reply, so it needs both a reply and a selected coin.
 */
#include "heroes/screens/UIStardustMachine.h"

#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemConfig.h"
#include "inventory/items/ItemDataManager.h"
#include "net/requests/AskBackend.h"
#include "shop/window/LotteryAssets.h"
#include "shop/window/RequestLotteryItems.h"
#include "ui/controls/UICheckboxEx.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/QuvUIUtility.h"

namespace QuvUI {

DESCRIBE(UIStardustMachine, UILotteryMachine) {
  PARTS(pfbTab);
  HANDLERS(OnCheckboxClick);
}

static std::vector<std::shared_ptr<Inv::Item>> coinsOf(const std::string& code) {
  return ItemDataManager::Instance()->getSameItemsByCode("", code, Inv::Item::InTheBag, 0);
}

// The coin is passed on after the screen exists; if the screen does not open, the caller gets the
// empty reference.
Ref<UIStardustMachine> UIStardustMachine::Open(const std::shared_ptr<Inv::Item>& coin) {
  const auto machine = openScreen<UIStardustMachine>("", cResName);
  if (machine) machine->OpenStardust(coin);
  return machine;
}

void UIStardustMachine::OpenStardust(const std::shared_ptr<Inv::Item>& coin) { OpenSlot(coin); }

void UIStardustMachine::onWake() {
  *live<UIStardustMachine> = this;
  mGainItems.clear();
  mStatus = LottterySk::None;
}

void UIStardustMachine::onStart() {
  UILotteryMachine::onStart();
  // pfbTab is the template for the tabs, so it stays hidden itself; FillTabs activates each copy.
  pfbTab->node().active(false);
}

// The status stays Waiting when the answer arrives and moves to Init once OnCheckboxClick has
// accepted a tab.
void UIStardustMachine::SendRequestEvent() {
  const auto request = std::make_shared<RequestStardustItems>();
  askBackendForAnyAnswer(this, request,
                         [this](const auto& answered) { OnGiftsReceived(*answered); });
  mStatus = LottterySk::Waiting;
}

// Without a coin nothing turns; there is no shop for these.
void UIStardustMachine::OnSlotClick() {
  if (mLeftCoins > 0) StartSlot();
}

void UIStardustMachine::SendUseEvent() {
  const auto request = std::make_shared<UseStardustItem>();
  // The guid comes from the selected coin and the time from the last accepted gift reply, so both
  // pointers must be set before this call.
  request->SetData(mSelLottery->item_guid, mServerData->time);
  TurnFor(request);
  askInBackground(this, request, [this](const auto& drawn) { OnDrawn(drawn, drawn->Data()); });
}

std::vector<UILotteryMachine::Gift> UIStardustMachine::LotteryGifts() const {
  // Before a tab is chosen the award list is empty rather than an error.
  return mSelData ? mSelData->data->awards : std::vector<Gift>();
}

void UIStardustMachine::OnCheckboxClick(UICheckboxEx* tab) {
  // A tab also reports when it is unchecked; just the checked one may change the selection.
  if (!tab->IsChecked()) return;
  const auto chosen = GetSelectedGiftData(tab);
  const auto coin =
      chosen ? ItemDataManager::Instance()->newDefaultItem(chosen->data->item_code, 0) : nullptr;
  // Nothing has been changed up to here, so an unknown tab or coin code leaves the earlier
  // selection whole.
  if (!coin) return;
  mSelData = chosen;
  mSelLottery = coin;  // who has none of them pays with no other kind
  // The wheel is left and the coin list replaced for the new kind first; Init is set last, when
  // the selection, coins and display belong together.
  LeaveWheel();
  mCurCoins = coinsOf(mSelData->data->item_code);
  CheckNextCoin();
  ShowCoin(mSelData->data->item_code);
  mStatus = LottterySk::Init;
}

void UIStardustMachine::FillTabs() {
  if (!mData) return;
  // The exchange empties mCkDatas before any tab is destroyed. A state change reported by a dying
  // tab then finds no entry in GetSelectedGiftData and is ignored.
  for (const auto& tab : std::exchange(mCkDatas, {})) {
    if (tab->ck) tab->ck->node().destroyNow();
  }
  mSelData = nullptr;
  Node* const root = pfbTab->node().parent();
  for (const auto& group : mData->gifts) {
    const auto tab = std::make_shared<CheckDataRef>();
    tab->ck = QuvUIUtility::CreateInstance(pfbTab.get(), root);
    // The tab is not in mCkDatas yet, so a change reported while it is being activated selects
    // nothing.
    tab->ck->onStateChanged = {this, &UIStardustMachine::OnCheckboxClick};
    tab->ck->node().active(true);
    tab->data = group;
    SetTabDesc(*tab);
    mCkDatas.push_back(tab);
  }
  if (auto* const grid = root->get<Grid>()) grid->layout();
  // This takes a second loop, so that the radios are reset when all the sibling tabs exist.
  for (const auto& tab : mCkDatas) tab->ck->ResetRadios();
  run(SelectFirstTab());
}

Routine UIStardustMachine::SelectFirstTab() {
  co_await seconds(0.2f);
  // The tab is looked up after the wait, not before, since another reply may have rebuilt the tabs
  // meanwhile.
  if (const Ref<UICheckboxEx> tab = SelectedTab()) {
    tab->IsChecked(true);
    // The handler is called directly as well, so the selection does not depend on the check
    // raising a change, for instance when the tab was already checked.
    OnCheckboxClick(tab.get());
  }
}

void UIStardustMachine::SetTabDesc(const CheckDataRef& tab) {
  const std::string& code = tab.data->item_code;
  const auto row = ItemDataManager::Instance()->getItemConfigByCode(code);
  Node* const icon = tab.ck->node().find("sprIcon");
  if (icon && row) Ref(icon->get<Image>())->picture(row->sprite);
  if (Node* const name = tab.ck->node().find("txtName")) {
    Ref(name->get<Label>())->text(QELUtility::GetItemName(code));
  }
}

std::shared_ptr<UIStardustMachine::CheckDataRef> UIStardustMachine::GetSelectedGiftData(
    const UICheckboxEx* tab) const {
  const auto found =
      std::ranges::find_if(mCkDatas, [&](const auto& one) { return one->ck.get() == tab; });
  return found == mCkDatas.end() ? nullptr : *found;
}

// With tabs for coins A, B and C, a selected B gives the second tab; a coin with no tab, or no
// coin, gives the first. Without tabs the result is empty.
Ref<UICheckboxEx> UIStardustMachine::SelectedTab() const {
  if (mCkDatas.empty()) return {};
  const auto own = std::ranges::find_if(mCkDatas, [&](const auto& one) {
    return mSelLottery && one->data->item_code == mSelLottery->item_code;
  });
  return own == mCkDatas.end() ? mCkDatas[0]->ck : (*own)->ck;
}

void UIStardustMachine::OnGiftsReceived(RequestStardustItems& answered) {
  const auto reply = answered.Data();
  if (reply->code != 0) {
    return showTip("RequestStardustItems failed! with cdoe = " + std::to_string(reply->code));
  }
  // One reply is kept under two pointers: mServerData supplies the time for SendUseEvent, and
  // mData supplies the gift groups for FillTabs.
  mServerData = mData = reply;
  mStatus = LottterySk::Waiting;
  FillTabs();
}

DESCRIBE(UIStardustMachine::CheckDataRef) { FIELDS(ck, data); }

}  // namespace QuvUI
