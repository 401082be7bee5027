/*
 * Registers five parts on top of ZVBagView. Every method defined here consists of NOT_BUILT()
 * alone: none reads its arguments, touches an icon or sends a request. InitData takes a hero's id,
 * where UISkinBagView takes the hero itself.
 */
#include "heroes/screens/UISkinBagViewOld.h"

namespace QuvUI {

DESCRIBE(UISkinBagViewOld, ZVBagView) {
  PARTS(pfbSkin, pfbSoul, rootDragging, tsfBagRoot, tsfEquipRoot);
}

void UISkinBagViewOld::onDestroy() { NOT_BUILT(); }

Ref<UIItemRef> UISkinBagViewOld::FindPrefab(const std::shared_ptr<Inv::Item>& /*item*/) {
  // No return follows, so the macro has to leave the function itself, here and in the other
  // methods with a result.
  NOT_BUILT();
}

Ref<Node> UISkinBagViewOld::FindItemRoot(const std::shared_ptr<Inv::Item>& /*item*/) {
  NOT_BUILT();
}

Ref<UIItemRef> UISkinBagViewOld::NewItemUi(std::vector<Ref<UIItemRef>>& /*icons*/,
                                           const std::shared_ptr<Inv::Item>& /*item*/) {
  NOT_BUILT();
}

bool UISkinBagViewOld::ProcessBagEvent(UICell* /*cell*/, UIItemRef* /*dragged*/) { NOT_BUILT(); }

bool UISkinBagViewOld::ProcessEquipEvent(UICell* /*cell*/, UIItemRef* /*dragged*/) { NOT_BUILT(); }

bool UISkinBagViewOld::ProcessSwapItemEvent(UIItemRef* /*target*/, UIItemRef* /*dragged*/) {
  NOT_BUILT();
}

bool UISkinBagViewOld::OnCustomDataChanged(QuvData::ServerSkinData* /*data*/,
                                           const Value& /*args*/) {
  NOT_BUILT();
}

void UISkinBagViewOld::InitData(int /*heroId*/) { NOT_BUILT(); }

}  // namespace QuvUI
