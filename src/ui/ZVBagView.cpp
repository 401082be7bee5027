/*
 * Describes a view with two lists of cells, one for the bag and one for equipment. Each kind of
 * cell has a Process method of its own, with the same signature.
 */
#include "ui/ZVBagView.h"

namespace QuvUI {

DESCRIBE(ZVBagView, Component) { PARTS(bagCells, typeWhiteLst, equipCells); }

void ZVBagView::onDestroy() { NOT_BUILT(); }

// The three methods from here on work on a shared item pointer; NewItemUi also takes the list of
// icons by plain reference, so it is able to change the caller's list.
Ref<UIItemRef> ZVBagView::FindPrefab(const std::shared_ptr<Inv::Item>& /*item*/) { NOT_BUILT(); }

Ref<Node> ZVBagView::FindItemRoot(const std::shared_ptr<Inv::Item>& /*item*/) { NOT_BUILT(); }

Ref<UIItemRef> ZVBagView::NewItemUi(std::vector<Ref<UIItemRef>>& /*icons*/,
                                    const std::shared_ptr<Inv::Item>& /*item*/) {
  NOT_BUILT();
}

bool ZVBagView::ProcessBagEvent(UICell* /*cell*/, UIItemRef* /*dragged*/) { NOT_BUILT(); }

bool ZVBagView::ProcessEquipEvent(UICell* /*cell*/, UIItemRef* /*dragged*/) { NOT_BUILT(); }

bool ZVBagView::ProcessSwapItemEvent(UIItemRef* /*target*/, UIItemRef* /*dragged*/) { NOT_BUILT(); }

void ZVBagView::InitView(const ItemList& /*items*/, int /*heroId*/) { NOT_BUILT(); }

void ZVBagView::SetHeroId(int /*heroId*/) { NOT_BUILT(); }

void ZVBagView::RefreshUis() { NOT_BUILT(); }

bool ZVBagView::IsValidType(const std::string& /*typeName*/) const { NOT_BUILT(); }

}  // namespace QuvUI
