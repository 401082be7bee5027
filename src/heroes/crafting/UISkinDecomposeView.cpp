/*
 * Lets the player mark skins in the bag and break them down together. bagView holds the selection,
 * while decView and uiBrokenReses are drawn from it by ShowSelection, so a change shows only after
 * that call. Clicks in both lists arrive at OnSkinViewClick, and a reply with code 0 refills the
 * bag and draws the selection anew.
 */
#include "heroes/crafting/UISkinDecomposeView.h"

#include "config/items/SkinConf.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/crafting/UIBrokenRef.h"
#include "heroes/data/RequiredConfig.h"
#include "heroes/data/SkinDataManager.h"
#include "inventory/items/Equipment.h"
#include "ui/lists/ZVCustomListView.h"

namespace QuvUI {

DESCRIBE(UISkinDecomposeView, UISmithView) {
  PARTS(decView, uiBrokenReses);
  HANDLERS(OnDecomposeClick);
}

// What it breaks down into; none when there is nothing.
static std::vector<Resouce_BreakdownConfig> yieldOf(const Inv::Item& item) {
  const auto* const skin = dynamic_cast<const Inv::SkinData*>(&item);
  const auto level = skin ? skin->LevelConf() : nullptr;
  return level ? level->BrokenReses() : std::vector<Resouce_BreakdownConfig>();
}

void UISkinDecomposeView::BeginView() {
  mCanSelBagItem = true;
  UISmithView::BeginView();
  bagView->InitForbitToggle(true);
  decView->SetCustomPrefab(pfbSkin.get());
  decView->InitSettings(false);
  decView->SetItemClickObserver(this);
  // The limit follows the number of cells, so that each chosen skin has one to be shown in.
  mMaxDecCount = static_cast<int>(decView->uiCells.size());
  InitBagView();
  ShowSelection();
}

void UISkinDecomposeView::EndView() {
  UISmithView::EndView();
  ClearYields();
}

UISkinDecomposeView::ItemList UISkinDecomposeView::FindBagItems() {
  ItemList items = UISmithView::FindBagItems();
  // Drops items that are not skins, skins without a level row and those whose row lists no
  // resources.
  std::erase_if(items, [](const ItemPtr& item) { return yieldOf(*item).empty(); });
  return items;
}

void UISkinDecomposeView::OnItemBeforeChanged(ZVItemView* view, UIItemRef* icon) {
  if (view != bagView.get()) return;
  UISmithView::OnItemBeforeChanged(view, icon);
  // OnSkinViewClick compares this with the state after the click, and redraws only if it has
  // changed.
  mIsBeforeSelected = icon->IsSelected();
}

void UISkinDecomposeView::OnSkinViewClick(ZVItemView* view, UIItemRef* icon) {
  if (!icon->itRef) return;
  if (view != bagView.get()) {
    // A click on a chosen skin takes it back. The selection lives in bagView, so it is changed
    // there.
    bagView->UnSetSelectedItem(icon->itRef);
    return ShowSelection();
  }
  bagView->DoItemSelectClick(icon);
  // The click is carried out first and undone if it went too far: with 8 cells a ninth skin gives
  // 9 > 8 and is unselected, and decView, which still shows 8, needs no redraw.
  if (std::ssize(bagView->SelectedItems()) > mMaxDecCount) {
    bagView->UnSetSelectedItem(icon->itRef);
  } else if (icon->IsSelected() != mIsBeforeSelected) {
    ShowSelection();
  }
}

bool UISkinDecomposeView::OnCustomDataChanged(QuvData::ServerSkinData* data, const Value& args) {
  UISmithView::OnCustomDataChanged(data, args);
  if (data->code != 0) return true;
  InitBagView();
  ShowSelection();
  return true;
}

void UISkinDecomposeView::OnDecomposeClick() {
  if (mUiPending) return;
  // A send that returns false leaves the view free for another try.
  mUiPending =
      QuvData::SkinDataManager::Instance()->SendDecomposeSkinsEvent(bagView->SelectedItems());
}

void UISkinDecomposeView::ShowSelection() {
  decView->InitView(bagView->SelectedItems());
  RefreshYields();
}

void UISkinDecomposeView::RefreshYields() {
  std::vector<Resouce_BreakdownConfig> totals;
  for (const ItemPtr& item : bagView->SelectedItems()) {
    for (const Resouce_BreakdownConfig& part : yieldOf(*item)) {
      // Parts of one type are added up: 3 and 5 of the same type from two skins become one total
      // of 8.
      const auto total =
          std::ranges::find(totals, part.resouce_type, &Resouce_BreakdownConfig::resouce_type);
      if (total == totals.end()) {
        totals.push_back(part);
      } else {
        total->number += part.number;
      }
    }
  }
  for (std::size_t i = 0; i < uiBrokenReses.size(); ++i) {
    // Cells past the last total get null, as in ClearYields, so that they don't keep a resource of
    // an earlier selection.
    uiBrokenReses[i]->SetResConf(i < totals.size() ? &totals[i] : nullptr);
  }
}

void UISkinDecomposeView::ClearYields() {
  for (const Ref<UIBrokenRef>& cell : uiBrokenReses) {
    if (cell) cell->SetResConf(nullptr);
  }
}

}  // namespace QuvUI
