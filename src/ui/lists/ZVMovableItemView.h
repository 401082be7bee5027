// Item icons that stand in the cell of their item's bag position and can be dragged to others. The
// screen that owns the view decides what a drop does to the items; afterwards every icon goes where
// its item says.
#pragma once

#include "ui/lists/ZVItemView.h"

class Node;
class UICell;
class UIItemRef;
namespace Inv {
struct Item;
}

namespace QuvUI {

class ZVMovableItemView : public ZVItemView {
 public:
  std::vector<std::string> typeWhiteLst;  // full class names of the items it takes
  Ref<Node> rootDragging;                 // holds an icon while it is dragged

  void InitView(const ItemList& items) override;
  void RefreshUis() override;
  virtual Ref<UIItemRef> FindPrefab(const ItemPtr& item);
  virtual Ref<Node> FindItemRoot(const ItemPtr& item);
  virtual std::shared_ptr<Inv::Item> FindDisplayItem(UICell* cell);
  virtual Vec3 CalculateUiPosition(const ItemPtr& item);
  virtual Ref<UIItemRef> NewItemUi(std::vector<Ref<UIItemRef>>& icons, const ItemPtr& item);
  virtual bool IsItemDisplay(const ItemPtr& item);
  bool IsValidType(const std::string& typeName) const;
  DESCRIBED(ZVMovableItemView)
};

}  // namespace QuvUI
