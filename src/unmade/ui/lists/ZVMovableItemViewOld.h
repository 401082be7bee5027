// ZVMovableItemView does this now.
// The same grid as ZVMovableItemView on its own: without observers and page buttons, and with a
// check of the items' classes at every drop.
#pragma once

#include "engine/object/Component.h"

class Node;
class UICell;
class UIItemRef;
namespace Inv {
struct Item;
}

namespace QuvUI {

class ZVMovableItemViewOld : public Component {
 public:
  using ItemPtr = std::shared_ptr<Inv::Item>;
  using ItemList = std::vector<ItemPtr>;

  std::vector<Ref<UICell>> itemCells;     // of one page
  std::vector<std::string> typeWhiteLst;  // full class names of the items it takes
  Ref<Node> tsfItemRoot;
  Ref<UIItemRef> pfbItem;
  Ref<Node> rootDragging;  // holds an icon while it is dragged

  void onDestroy() override;
  virtual Ref<UIItemRef> FindPrefab(const ItemPtr& item);
  virtual Ref<Node> FindItemRoot(const ItemPtr& item);
  virtual std::shared_ptr<Inv::Item> FindDisplayItem(UICell* cell);
  virtual Vec3 CalculateUiPosition(const ItemPtr& item);
  virtual Ref<UIItemRef> NewItemUi(std::vector<Ref<UIItemRef>>& icons, const ItemPtr& item);
  virtual void RefreshUis();
  virtual bool IsItemDisplay(const ItemPtr& item);
  virtual bool ProcessCellEvent(UICell* cell, UIItemRef* dragged);
  virtual bool ProcessSwapItemEvent(UIItemRef* target, UIItemRef* dragged);
  virtual bool ProcessItemClickEvent(UIItemRef* icon);

  void InitView(const ItemList& items);
  void InitLuaView(const std::vector<Value>& list);  // takes what is an item
  void OnPageChanged(int page);
  bool IsValidType(const std::string& typeName) const;
  void SetCustomPrefab(UIItemRef* prefab);
  const std::vector<Ref<UIItemRef>>& UIItems() const { return mUiItems; }
  int OffPos() const;

 protected:
  int mCurPage = 0;
  ItemList mItemLst;
  std::vector<Ref<UIItemRef>> mUiItems;
  bool mInited = false;
  DESCRIBED(ZVMovableItemViewOld)
};

}  // namespace QuvUI
