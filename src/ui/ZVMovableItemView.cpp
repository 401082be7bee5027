/*
 * Describes an item view on top of ZVItemView that adds a list of types and a root for dragging.
 * Methods look up the prefab, root, position and displayed item, mostly from a shared item
 * pointer.
 */
#include "ui/ZVMovableItemView.h"

#include "heroes/bag/UIItemRef.h"

namespace QuvUI {

DESCRIBE(ZVMovableItemView, ZVItemView) { PARTS(typeWhiteLst, rootDragging); }

void ZVMovableItemView::InitView(const ItemList& /*items*/) { NOT_BUILT(); }

void ZVMovableItemView::RefreshUis() { NOT_BUILT(); }

Ref<UIItemRef> ZVMovableItemView::FindPrefab(const std::shared_ptr<Inv::Item>& /*item*/) {
  NOT_BUILT();
}

Ref<Node> ZVMovableItemView::FindItemRoot(const std::shared_ptr<Inv::Item>& /*item*/) {
  NOT_BUILT();
}

// This lookup goes from a cell to an item, the other way round from FindItemRoot and
// CalculateUiPosition, which start from the item.
std::shared_ptr<Inv::Item> ZVMovableItemView::FindDisplayItem(UICell* /*cell*/) { NOT_BUILT(); }

Vec3 ZVMovableItemView::CalculateUiPosition(const std::shared_ptr<Inv::Item>& /*item*/) {
  NOT_BUILT();
}

Ref<UIItemRef> ZVMovableItemView::NewItemUi(std::vector<Ref<UIItemRef>>& /*icons*/,
                                            const std::shared_ptr<Inv::Item>& /*item*/) {
  NOT_BUILT();
}

bool ZVMovableItemView::IsItemDisplay(const std::shared_ptr<Inv::Item>& /*item*/) { NOT_BUILT(); }

bool ZVMovableItemView::IsValidType(const std::string& /*typeName*/) const { NOT_BUILT(); }

}  // namespace QuvUI
