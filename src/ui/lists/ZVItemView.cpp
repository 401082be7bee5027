/*
 * Splits the item list into pages and passes on clicks, drops and page changes. SetUpPages works
 * out the page count and hands it to the navigator, which reports back through OnPageChanged. The
 * Process methods and RefreshUis do nothing here and are there to be overridden. An observer set
 * for a kind of event keeps both the scripts and these methods from getting it.
 */
#include "ui/lists/ZVItemView.h"

#include "engine/object/Node.h"
#include "heroes/bag/UIItemRef.h"
#include "scripting/LuaObserverProxy.h"
#include "ui/grids/UICell.h"
#include "ui/grids/UIPageNavigator.h"

DESCRIBE_ENUM(eOperationSk) {
  MEMBERS(None, CellDrop, BeforeClick, Click, UiItemDrop, PageChanged);
}

DESCRIBE(ICellDropEvent) {}

DESCRIBE(IItemClickEvent) {}

DESCRIBE(IItemSwapEvent) {}

namespace QuvUI {

DESCRIBE(ZVItemView, Component) {
  PARTS(uiCells, pageNavigator, pfbItem, tsfItemRoot);
  PROPERTIES(UIItems, OffPos, LuaProxy);
  HANDLERS(OnPageChanged);
  FUNCTIONS(InitView, SetCustomPrefab, SetMaxPage, RefreshUis);
}

void ZVItemView::onDestroy() {
  mInited = false;
  mClDropObserver = nullptr;
  mItClickObserver = nullptr;
  mItSwapObserver = nullptr;
  // The member is emptied first, so whatever ClearObservers sets off finds no proxy here any more.
  if (const auto scripts = std::exchange(mLuaProxy, nullptr)) scripts->ClearObservers();
}

void ZVItemView::SetCustomPrefab(UIItemRef* prefab) { pfbItem = prefab; }

void ZVItemView::InitView(const ItemList& items) {
  mItemLst = items;
  // Later code reads the items without a null check, and the page count must not include gaps.
  std::erase(mItemLst, nullptr);
}

bool ZVItemView::ProcessCellEvent(UICell* /*cell*/, UIItemRef* /*dragged*/) { return true; }

bool ZVItemView::ProcessSwapItemEvent(UIItemRef* /*target*/, UIItemRef* /*dragged*/) {
  return true;
}

bool ZVItemView::ProcessItemBeforeClickEvent(UIItemRef* /*icon*/) { return true; }

bool ZVItemView::ProcessItemClickEvent(UIItemRef* /*icon*/) { return true; }

void ZVItemView::RefreshUis() {}

// The page is stored before RefreshUis, because overrides work out their items from OffPos.
// Scripts hear of it last, when the refresh has been called.
void ZVItemView::OnPageChanged(int page) {
  mCurPage = page;
  RefreshUis();
  TellScripts(eOperationSk::PageChanged, page);
}

// Pages count from 0: page 2 with 20 cells starts at 40.
int ZVItemView::OffPos() const { return mCurPage * static_cast<int>(uiCells.size()); }

// Reads the number of cells as well, so uiCells must be filled before this call. Without cells the
// navigator is hidden.
void ZVItemView::SetMaxPage(int count) {
  mMaxPage = count;
  mPageCount = static_cast<int>(uiCells.size());
  ShowNavigator();
}

void ZVItemView::SetUpPages() {
  mCurPage = 0;
  // Also keeps the division below from dividing by zero.
  if (uiCells.empty()) return;
  const int count = static_cast<int>(mItemLst.size()), cells = static_cast<int>(uiCells.size());
  // Rounds up: with 20 cells, 40 items give 39 / 20 + 1 = 2 pages and 41 give 3. An empty list
  // still gives 1, as -1 / 20 is 0.
  SetMaxPage((count - 1) / cells + 1);
}

void ZVItemView::ShowNavigator() {
  if (!pageNavigator) return;
  pageNavigator->node().active(mPageCount > 0);
  if (mPageCount < 1) return;
  pageNavigator->initPage(mMaxPage);
  pageNavigator->onPageChanged = {this, &ZVItemView::OnPageChanged};
}

void ZVItemView::PrepareCells() {
  for (const Ref<UICell>& cell : uiCells) cell->evtOnCellDrop = {this, &ZVItemView::OnCellDrop};
}

// Asking for the proxy creates it, and from then on TellScripts returns true, so events without an
// observer no longer reach the view's own Process methods.
std::shared_ptr<QuvData::LuaObserverProxy> ZVItemView::LuaProxy() {
  if (!mLuaProxy) mLuaProxy = QuvData::LuaObserverProxy::NewInstance(Value::from(*this));
  return mLuaProxy;
}

bool ZVItemView::TellScripts(eOperationSk what, const Value& one, const Value& two) {
  if (!mLuaProxy) return false;
  const auto scripts = mLuaProxy;  // they may close the view
  scripts->Notify({static_cast<int>(what), one, two});
  return true;
}

void ZVItemView::SetCellDropObserver(ICellDropEvent* observer) { mClDropObserver = observer; }

void ZVItemView::SetItemClickObserver(IItemClickEvent* observer) { mItClickObserver = observer; }

void ZVItemView::SetItemSwapObserver(IItemSwapEvent* observer) { mItSwapObserver = observer; }

void ZVItemView::OnCellDrop(UICell* cell, UIItemRef* dragged) {
  if (mClDropObserver) {
    mClDropObserver->OnCellEvent(this, cell, dragged);
  } else if (!TellScripts(eOperationSk::CellDrop, Value::from(cell), Value::from(dragged))) {
    ProcessCellEvent(cell, dragged);
  }
}

void ZVItemView::OnItemDrop(UIItemRef* target, UIItemRef* dragged) {
  if (mItSwapObserver) {
    mItSwapObserver->OnItemSwapEvent(this, target, dragged);
  } else if (!TellScripts(eOperationSk::UiItemDrop, Value::from(target), Value::from(dragged))) {
    ProcessSwapItemEvent(target, dragged);
  }
}

// Runs two steps, and the receiver is chosen anew for the second, since the first may have set or
// removed an observer. The result of ProcessItemBeforeClickEvent does not hold back the click.
void ZVItemView::OnItemClick(UIItemRef* icon) {
  if (mItClickObserver) {
    mItClickObserver->OnItemBeforeClickEvent(this, icon);
  } else if (!TellScripts(eOperationSk::BeforeClick, Value::from(icon))) {
    ProcessItemBeforeClickEvent(icon);
  }
  if (mItClickObserver) {
    mItClickObserver->OnItemClickEvent(this, icon);
  } else if (!TellScripts(eOperationSk::Click, Value::from(icon))) {
    ProcessItemClickEvent(icon);
  }
}

}  // namespace QuvUI
