// Icons of items for the screens that show them, and the cells on which they lie.
#include "engine/object/Node.h"
#include "heroes/bag/UIItemRef.h"
#include "inventory/items/ItemDataManager.h"
#include "ui/grids/UICell.h"

using Inv::Item;

// This is the prefab's own node, not a copy, so callers must instantiate it before they change
// anything on it, as createTemporaryUIItemRef does.
Ref<Node> ItemDataManager::IconTemplate(const std::shared_ptr<Item>& item) const {
  return &UIItemRef::FindPrefab(item)->node();
}

Ref<UIItemRef> ItemDataManager::createTemporaryUIItemRef(const std::shared_ptr<Item>& itRef,
                                                         Node* rootGo, Node* dragGo) {
  UIItemRef* const icon = Node::instantiate(IconTemplate(itRef).get())->get<UIItemRef>();
  icon->itRef = itRef;
  // Dragging depends on dragGo alone: with null the icon is marked as not draggable and no drag
  // parent is set.
  icon->useDrag = dragGo != nullptr;
  if (dragGo) icon->setDragParent(dragGo);
  icon->setParent(rootGo, true);
  // Position and scale are relative to the parent, so they are set once the icon hangs under
  // rootGo.
  icon->node().localPosition({});
  icon->node().localScale(Vec3::one());
  icon->refresh(0);
  return icon;
}

Ref<UIItemRef> ItemDataManager::createTemporaryUIItemRef(const std::string& item_code, Node* rootGo,
                                                         Node* dragGo) {
  // The sample is made by the client at level 0 and is not taken from the bag. When none can be
  // made for the code, the caller gets null.
  const std::shared_ptr<Item> sample = newDefaultItem(item_code, 0);
  return sample ? createTemporaryUIItemRef(sample, rootGo, dragGo) : nullptr;
}

Ref<UIItemRef> ItemDataManager::CreateUIItemRefEx(Node* rootGo, Node* dragGo,
                                                  const std::shared_ptr<Item>& itRef, Node* pfbUi) {
  if (!rootGo) return nullptr;
  const Ref<UIItemRef> icon =
      UIItemRef::NewCustomItemRef(rootGo, itRef, pfbUi ? pfbUi->get<UIItemRef>() : nullptr);
  icon->setDragParent(dragGo);
  icon->setParent(rootGo, true);
  icon->node().active(true);
  return icon;
}

Ref<UIItemRef> ItemDataManager::createUIItemRef(Node* rootGo, Node* dragGo,
                                                const std::shared_ptr<Item>& itRef) {
  return CreateUIItemRefEx(rootGo, dragGo, itRef, nullptr);
}

std::vector<Ref<UICell>> ItemDataManager::getSortUICells(Node* rootGo, bool sorted) const {
  std::vector<Ref<UICell>> cells;
  for (UICell* const cell : rootGo->allBelow<UICell>(true)) {
    // A cell counts when it names a part or has custom parts; cells with neither are left out.
    if (cell->mParts != EConfig::Parts::none || !cell->customParts.empty()) cells.push_back(cell);
  }
  if (sorted) {
    // Names compare as text, so "cell10" comes before "cell2". Cells with equal names keep the
    // order in which they were found.
    std::ranges::stable_sort(cells, {}, [](const Ref<UICell>& cell) { return cell->node().name; });
  }
  return cells;
}
