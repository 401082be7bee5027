/*
 * Shows skins in a bag and on a hero and turns drops into calls to SkinDataManager. ZVBagView
 * judges each drop first; this class then chooses the call, and it also picks the prefab and
 * parent of each icon. InitData subscribes to the manager, whose news arrive in
 * OnCustomDataChanged and refresh the icons, until onDestroy unsubscribes.
 */
#include "unmade/heroes/screens/UISkinBagViewOld.h"

#include "config/items/SkinConf.h"
#include "engine/object/Node.h"
#include "game/AtHand.h"
#include "heroes/bag/UIItemRef.h"
#include "heroes/data/SkinDataManager.h"
#include "heroes/data/cSkinType.h"
#include "inventory/items/Equipment.h"
#include "ui/grids/UICell.h"

using QuvData::SkinDataManager;

namespace QuvUI {

DESCRIBE(UISkinBagViewOld, ZVBagView) {
  PARTS(pfbSkin, pfbSoul, rootDragging, tsfBagRoot, tsfEquipRoot);
}

void UISkinBagViewOld::onDestroy() {
  ZVBagView::onDestroy();
  // The manager must not go on calling a view that is gone.
  SkinDataManager::Instance()->ObserverProxy()->RemoveObserver(this);
}

Ref<UIItemRef> UISkinBagViewOld::FindPrefab(const std::shared_ptr<Inv::Item>& item) {
  const auto row = std::dynamic_pointer_cast<Conf::SkinConf>(item->ItCf());
  // An item whose row is not a skin gets no prefab.
  if (!row) return {};
  return row->skin_type == int(QuvData::cSkinType::Soul) ? pfbSoul : pfbSkin;
}

Ref<Node> UISkinBagViewOld::FindItemRoot(const std::shared_ptr<Inv::Item>& item) {
  return item->place == Inv::Item::InTheHero ? tsfEquipRoot : tsfBagRoot;
}

Ref<UIItemRef> UISkinBagViewOld::NewItemUi(std::vector<Ref<UIItemRef>>& icons,
                                           const std::shared_ptr<Inv::Item>& item) {
  const Ref<UIItemRef> icon = ZVBagView::NewItemUi(icons, item);
  if (!icon) return {};
  icon->SetCachedParent(icon->node().parent(), false);
  icon->setDragParent(rootDragging.get());
  return icon;
}

bool UISkinBagViewOld::ProcessBagEvent(UICell* cell, UIItemRef* dragged) {
  if (!ZVBagView::ProcessBagEvent(cell, dragged)) return false;
  // Dropping on a bag cell takes the item off if a hero has it on, and otherwise just moves it;
  // either way the cell gives the new position.
  if (dragged->itRef->place == Inv::Item::InTheHero) {
    SkinDataManager::Instance()->SendUnequipSkinEvent(dragged->itRef, cell->position);
  } else {
    SkinDataManager::Instance()->MoveItem(dragged->itRef, cell->position);
  }
  return true;
}

bool UISkinBagViewOld::ProcessEquipEvent(UICell* cell, UIItemRef* dragged) {
  if (!ZVBagView::ProcessEquipEvent(cell, dragged)) return false;
  // The item is checked before the hero, so just one tip appears. A refused item still returns
  // true, because the drop has been dealt with.
  if (!dragged->itRef->CanEquip()) {
    showTip("The item can not equip!");
  } else if (!dragged->itRef->IsHeroCanEquip(hero_id)) {
    showTip("The hero can not equip!");
  } else {
    SkinDataManager::Instance()->SendEquipSkinEvent(dragged->itRef, hero_id);
  }
  return true;
}

bool UISkinBagViewOld::ProcessSwapItemEvent(UIItemRef* target, UIItemRef* dragged) {
  if (!ZVBagView::ProcessSwapItemEvent(target, dragged)) return false;
  SkinDataManager::Instance()->SwapItems(dragged->itRef, target->itRef);
  return true;
}

bool UISkinBagViewOld::OnCustomDataChanged(QuvData::ServerSkinData* data, const Value& /*args*/) {
  // Any code but 0 leaves the shown items as they are.
  if (data->code != 0) return true;
  mBagItems.assign(data->skin_list.begin(), data->skin_list.end());
  RefreshUis();
  return true;
}

void UISkinBagViewOld::InitData(int heroId) {
  // Skipped once mInited is set, so that a later call for another hero doesn't subscribe again.
  if (!mInited) SkinDataManager::Instance()->ObserverProxy()->AddObserver(this);
  const auto& all = SkinDataManager::Instance()->PlayerSkinList();
  InitView(ItemList(all.begin(), all.end()), heroId);
}

}  // namespace QuvUI
