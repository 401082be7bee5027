/*
 * Describes a list view built on ZVItemView, adding selection methods for one item or for all, and
 * an enum of view states.
 */
#include "ui/ZVCustomListView.h"

DESCRIBE_ENUM(eViewStatusSk) { MEMBERS(None, Init, Loading, Loaded, Done); }

namespace QuvUI {

// No parts are listed here, as uiCells, pageNavigator and the rest belong to the description of
// ZVItemView, named as the base.
DESCRIBE(ZVCustomListView, ZVItemView) { HANDLERS(OnPageChanged); }

void ZVCustomListView::InitSettings(bool /*selectable*/) { NOT_BUILT(); }

void ZVCustomListView::InitView(const ItemList& /*items*/) { NOT_BUILT(); }

void ZVCustomListView::SelectedAllItems() { NOT_BUILT(); }

void ZVCustomListView::UnselectedAllItems() { NOT_BUILT(); }

void ZVCustomListView::SetSelectedItem(const std::shared_ptr<Inv::Item>& /*item*/) { NOT_BUILT(); }

void ZVCustomListView::UnSetSelectedItem(const std::shared_ptr<Inv::Item>& /*item*/) {
  NOT_BUILT();
}

void ZVCustomListView::SyncSelectedItems() { NOT_BUILT(); }

// ZVItemView has a method of the same name and signature; keep the two alike when either changes.
bool ZVCustomListView::ProcessItemClickEvent(UIItemRef* /*icon*/) { NOT_BUILT(); }

void ZVCustomListView::DoItemSelectClick(UIItemRef* /*icon*/) { NOT_BUILT(); }

void ZVCustomListView::OnPageChanged(int /*page*/) { NOT_BUILT(); }

void ZVCustomListView::onFrame() { NOT_BUILT(); }

void ZVCustomListView::onDestroy() { NOT_BUILT(); }

}  // namespace QuvUI
