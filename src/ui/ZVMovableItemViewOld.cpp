/*
 * Describes an item view built straight on Component instead of ZVItemView. It therefore lists
 * cells, item root, prefab and the page handler itself, and has its own versions of the event,
 * paging and prefab methods.
 */
#include "ui/ZVMovableItemViewOld.h"

#include "heroes/bag/UIItemRef.h"

namespace QuvUI {

DESCRIBE(ZVMovableItemViewOld, Component) {
  // The parts typeWhiteLst and rootDragging are shared by name with ZVMovableItemView; tsfItemRoot
  // and pfbItem are names that ZVItemView lists.
  PARTS(itemCells, typeWhiteLst, tsfItemRoot, pfbItem, rootDragging);
  HANDLERS(OnPageChanged);
}

void ZVMovableItemViewOld::onDestroy() { NOT_BUILT(); }

Ref<UIItemRef> ZVMovableItemViewOld::FindPrefab(const std::shared_ptr<Inv::Item>& /*item*/) {
  NOT_BUILT();
}

Ref<Node> ZVMovableItemViewOld::FindItemRoot(const std::shared_ptr<Inv::Item>& /*item*/) {
  NOT_BUILT();
}

std::shared_ptr<Inv::Item> ZVMovableItemViewOld::FindDisplayItem(UICell* /*cell*/) { NOT_BUILT(); }

Vec3 ZVMovableItemViewOld::CalculateUiPosition(const std::shared_ptr<Inv::Item>& /*item*/) {
  NOT_BUILT();
}

Ref<UIItemRef> ZVMovableItemViewOld::NewItemUi(std::vector<Ref<UIItemRef>>& /*icons*/,
                                               const std::shared_ptr<Inv::Item>& /*item*/) {
  NOT_BUILT();
}

void ZVMovableItemViewOld::RefreshUis() { NOT_BUILT(); }

bool ZVMovableItemViewOld::IsItemDisplay(const std::shared_ptr<Inv::Item>& /*item*/) {
  NOT_BUILT();
}

// The three Process methods have the names and signatures of those in ZVItemView, but with no
// common view base a call through a ZVItemView pointer cannot reach them.
bool ZVMovableItemViewOld::ProcessCellEvent(UICell* /*cell*/, UIItemRef* /*dragged*/) {
  NOT_BUILT();
}

bool ZVMovableItemViewOld::ProcessSwapItemEvent(UIItemRef* /*target*/, UIItemRef* /*dragged*/) {
  NOT_BUILT();
}

bool ZVMovableItemViewOld::ProcessItemClickEvent(UIItemRef* /*icon*/) { NOT_BUILT(); }

void ZVMovableItemViewOld::InitView(const ItemList& /*items*/) { NOT_BUILT(); }

// Takes a vector of Value, where InitView takes an ItemList.
void ZVMovableItemViewOld::InitLuaView(const std::vector<Value>& /*list*/) { NOT_BUILT(); }

void ZVMovableItemViewOld::OnPageChanged(int /*page*/) { NOT_BUILT(); }

bool ZVMovableItemViewOld::IsValidType(const std::string& /*typeName*/) const { NOT_BUILT(); }

void ZVMovableItemViewOld::SetCustomPrefab(UIItemRef* /*prefab*/) { NOT_BUILT(); }

int ZVMovableItemViewOld::OffPos() const { NOT_BUILT(); }

}  // namespace QuvUI
