// The base of the item grids: one page of cells, the icons shown in them, and what happens when an
// icon is clicked or dropped. Each event goes to one place: the observer of its kind, else the
// scripts that listen, else the view itself. How icons are made and placed is left to the classes
// below it.
#pragma once

#include "engine/object/Component.h"

class Node;
class UICell;
class UIItemRef;
class UIPageNavigator;
namespace Inv {
struct Item;
}
namespace QuvData {
class LuaObserverProxy;
}
namespace QuvUI {
class ZVItemView;
}

enum class eOperationSk : int {  // tells scripts what happened
  None = -1,
  CellDrop = 0,
  BeforeClick = 1,
  Click = 2,
  UiItemDrop = 3,
  PageChanged = 4
};

struct ICellDropEvent {
  virtual ~ICellDropEvent() = default;
  virtual void OnCellEvent(QuvUI::ZVItemView* view, UICell* cell, UIItemRef* dragged) = 0;
  DESCRIBED(ICellDropEvent)
};

struct IItemClickEvent {
  virtual ~IItemClickEvent() = default;
  virtual void OnItemBeforeClickEvent(QuvUI::ZVItemView* view, UIItemRef* icon) = 0;
  virtual void OnItemClickEvent(QuvUI::ZVItemView* view, UIItemRef* icon) = 0;
  DESCRIBED(IItemClickEvent)
};

struct IItemSwapEvent {
  virtual ~IItemSwapEvent() = default;
  virtual void OnItemSwapEvent(QuvUI::ZVItemView* view, UIItemRef* target, UIItemRef* dragged) = 0;
  DESCRIBED(IItemSwapEvent)
};

namespace QuvUI {

class ZVItemView : public Component {
 public:
  using ItemPtr = std::shared_ptr<Inv::Item>;
  using ItemList = std::vector<ItemPtr>;

  std::vector<Ref<UICell>> uiCells;  // of one page
  Ref<UIPageNavigator> pageNavigator;
  Ref<UIItemRef> pfbItem;
  Ref<Node> tsfItemRoot;

  void onDestroy() override;
  virtual void SetCustomPrefab(UIItemRef* prefab);
  virtual void InitView(const ItemList& items);
  // Whether it was handled.
  virtual bool ProcessCellEvent(UICell* cell, UIItemRef* dragged);
  virtual bool ProcessSwapItemEvent(UIItemRef* target, UIItemRef* dragged);
  virtual bool ProcessItemBeforeClickEvent(UIItemRef* icon);
  virtual bool ProcessItemClickEvent(UIItemRef* icon);
  virtual void RefreshUis();
  virtual void OnPageChanged(int page);

  const std::vector<Ref<UIItemRef>>& UIItems() const { return mUiItems; }
  int OffPos() const;  // of the page's first item in the list
  void SetMaxPage(int count);
  std::shared_ptr<QuvData::LuaObserverProxy> LuaProxy();
  void SetCellDropObserver(ICellDropEvent* observer);
  void SetItemClickObserver(IItemClickEvent* observer);
  void SetItemSwapObserver(IItemSwapEvent* observer);

 protected:
  void PrepareCells();
  void SetUpPages();  // from the first one
  // What happens on the icons, on its way to who handles it.
  void OnCellDrop(UICell* cell, UIItemRef* dragged);
  void OnItemDrop(UIItemRef* target, UIItemRef* dragged);
  void OnItemClick(UIItemRef* icon);

  ItemList mItemLst;
  std::vector<Ref<UIItemRef>> mUiItems;  // with an item or free
  bool mInited = false;
  int mCurPage = 0, mMaxPage = 0;
  int mPageCount = 0;                                    // items on a page
  std::shared_ptr<QuvData::LuaObserverProxy> mLuaProxy;  // none until it is asked for
  Ref<ICellDropEvent> mClDropObserver;
  Ref<IItemClickEvent> mItClickObserver;
  Ref<IItemSwapEvent> mItSwapObserver;

 private:
  void ShowNavigator();
  // False when no scripts listen.
  bool TellScripts(eOperationSk what, const Value& one = {}, const Value& two = {});
  DESCRIBED(ZVItemView)
};

}  // namespace QuvUI
