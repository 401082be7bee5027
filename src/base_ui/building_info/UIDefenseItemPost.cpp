/*
 * Shows the defence items of the bag as cards and sends the picked one to a building. Open stores
 * the building and rebuilds the cards; a click on a card stores its item code and reveals the
 * confirm button; confirming sends the code with the building's id and passes OnCloseClick as the
 * callback. The panel is hidden, not destroyed, so InitUiRoots has to clear what the last opening
 * left.
 */
#include "base_ui/building_info/UIDefenseItemPost.h"

#include "base/walls_and_items/DefenseItemManager.h"
#include "base_ui/building_buttons/BOAccItem.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "game/buildings/QELBuilding.h"
#include "inventory/items/Consumable.h"
#include "inventory/items/ItemDataManager.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/QuvUIUtility.h"

namespace QuvUI {

DESCRIBE(UIDefenseItemPost, Component) {
  PARTS(selGo, btnSelConfirm, pfbAcc);
  HANDLERS(OnDefenseItemClick, OnSelectConfirmClick, OnCloseClick);
}

UIDefenseItemPost* UIDefenseItemPost::sInstance() { return *live<UIDefenseItemPost>; }

UIDefenseItemPost* UIDefenseItemPost::Open(QELBuilding* bld) {
  UIDefenseItemPost& post = *openScreen<UIDefenseItemPost>("", cResName);
  post.mTgtBuild = bld;
  post.InitUiRoots();
  post.node().active(true);
  return &post;
}

void UIDefenseItemPost::Close() {
  if (*live<UIDefenseItemPost>) (*live<UIDefenseItemPost>)->node().active(false);
}

void UIDefenseItemPost::InitUiRoots() {
  mSelItemCode.clear();
  for (const Ref<Node>& hidden : {selGo, btnSelConfirm}) hidden->active(false);
  pfbAcc->node().active(false);
  std::vector<std::shared_ptr<Inv::DefenseItem>> items =
      ItemDataManager::Instance()->getCategories<Inv::DefenseItem>(Inv::Item::InTheBag);
  // Empty stacks get no card. Filtering comes first, so that the count below and the indices of
  // the loop refer to the same list.
  std::erase_if(items, [](const auto& item) { return item->stack < 1; });
  QuvUIUtility::NewCustomItemList(mUiCards, pfbAcc.get(), int(items.size()));
  for (std::size_t i = 0; i < items.size(); ++i) {
    mUiCards[i]->node().active(true);
    mUiCards[i]->Init(items[i]->item_code, {this, &UIDefenseItemPost::OnDefenseItemClick});
  }
  if (auto* const grid = pfbAcc->node().parent()->get<Grid>()) grid->layout();
}

void UIDefenseItemPost::OnDefenseItemClick(BOAccItem* card) {
  mSelItemCode = card->AccItemCode();
  selGo->position(card->node().position());
  for (const Ref<Node>& shown : {selGo, btnSelConfirm}) shown->active(true);
}

void UIDefenseItemPost::OnSelectConfirmClick() {
  // Without a picked item or a building the click is ignored and the panel stays open.
  if (mSelItemCode.empty() || !mTgtBuild) return;
  QuvData::DefenseItemManager::Instance()->SendApplyDefenseItemEvent(
      mTgtBuild->uID, mSelItemCode, {this, &UIDefenseItemPost::OnCloseClick});
}

void UIDefenseItemPost::OnCloseClick() {
  mTgtBuild = nullptr;
  node().active(false);
}

}  // namespace QuvUI
