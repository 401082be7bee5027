/*
 * Describes the base of the item views: its parts for cells, paging and the item prefab, an enum
 * of operations, and three observer interfaces. Each interface has a setter of its own in
 * ZVItemView, so drops, clicks and swaps can go to different observers.
 */
#include "ui/ZVItemView.h"

// Drops on a cell, drops on another item, the two click stages and page changes each have their
// own name here.
DESCRIBE_ENUM(eOperationSk) {
  MEMBERS(None, CellDrop, BeforeClick, Click, UiItemDrop, PageChanged);
}

DESCRIBE(ICellDropEvent) {}

DESCRIBE(IItemClickEvent) {}

DESCRIBE(IItemSwapEvent) {}

namespace QuvUI {

DESCRIBE(ZVItemView, Component) {
  PARTS(uiCells, pageNavigator, pfbItem, tsfItemRoot);
  HANDLERS(OnPageChanged);
}

void ZVItemView::onDestroy() { NOT_BUILT(); }

void ZVItemView::SetCustomPrefab(UIItemRef* /*prefab*/) { NOT_BUILT(); }

void ZVItemView::InitView(const ItemList& /*items*/) { NOT_BUILT(); }

bool ZVItemView::ProcessCellEvent(UICell* /*cell*/, UIItemRef* /*dragged*/) { NOT_BUILT(); }

bool ZVItemView::ProcessSwapItemEvent(UIItemRef* /*target*/, UIItemRef* /*dragged*/) {
  NOT_BUILT();
}

// Before-click and click are separate methods, as they are separate names in eOperationSk; both
// take the icon and return a bool.
bool ZVItemView::ProcessItemBeforeClickEvent(UIItemRef* /*icon*/) { NOT_BUILT(); }

bool ZVItemView::ProcessItemClickEvent(UIItemRef* /*icon*/) { NOT_BUILT(); }

void ZVItemView::RefreshUis() { NOT_BUILT(); }

void ZVItemView::OnPageChanged(int /*page*/) { NOT_BUILT(); }

int ZVItemView::OffPos() const { NOT_BUILT(); }

void ZVItemView::SetMaxPage(int /*count*/) { NOT_BUILT(); }

std::shared_ptr<QuvData::LuaObserverProxy> ZVItemView::LuaProxy() { NOT_BUILT(); }

void ZVItemView::SetCellDropObserver(ICellDropEvent* /*observer*/) { NOT_BUILT(); }

void ZVItemView::SetItemClickObserver(IItemClickEvent* /*observer*/) { NOT_BUILT(); }

void ZVItemView::SetItemSwapObserver(IItemSwapEvent* /*observer*/) { NOT_BUILT(); }

}  // namespace QuvUI
