/*
 * Lists the skins in the bag, read anew at each InitView; the item passed in plays no part.
 */
#include "heroes/screens/UICosplayView.h"

#include "engine/object/Node.h"
#include "inventory/items/Equipment.h"
#include "inventory/items/ItemDataManager.h"
#include "ui/lists/ZVCustomListView.h"

namespace QuvUI {

DESCRIBE(UICosplayView, Component) {}

void UICosplayView::InitView(const std::shared_ptr<Inv::Item>& /*item*/) {
  if (!mListView) mListView = get<ZVCustomListView>();
  const auto skins = ItemDataManager::Instance()->getCategories<Inv::SkinData>(Inv::Item::InTheBag);
  mItemLst.assign(skins.begin(), skins.end());
  // Without a list on this node the skins are still gathered, but nothing is drawn.
  if (!mListView) return;
  mListView->InitSettings(true);
  mListView->InitView(mItemLst);
}

}  // namespace QuvUI
