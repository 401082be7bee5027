/*
 * Tracks the blessing view held by a place and the one being dragged over it. SetMoveItem starts a
 * drag, OnDrop notes that this view was let go here, and EquipmentItem then makes it the held
 * view. EquipmentItem does not look at the drop flag itself, so a caller asks IsEquipment() first.
 * The flag stays set until the next SetMoveItem or init.
 */
#include "inventory/blessing_equipment/BlessEquipmentSpace.h"

#include "engine/object/Node.h"
#include "inventory/blessing_equipment/HoroscopeItem.h"

DESCRIBE(BlessEquipmentSpace, Component) { HANDLERS(OnDrop); }

void BlessEquipmentSpace::AddHoroscopeItem(HoroscopeItem* view) {
  equipmentItem = view;
  // Passing null empties the place, just as RemoveHoroscopeItem does.
  hasItem = view != nullptr;
}

void BlessEquipmentSpace::RemoveHoroscopeItem() {
  equipmentItem = nullptr;
  hasItem = false;
}

void BlessEquipmentSpace::SetMoveItem(HoroscopeItem* view) {
  moveItem = view;
  // Clears the result of an earlier drag, which would otherwise count as a drop of this view.
  isEquipment = false;
}

Ref<HoroscopeItem> BlessEquipmentSpace::EquipmentItem() {
  // With nothing moving, the held view stays. The empty result looks the same as when a view moves
  // into an empty place.
  if (!moveItem) return {};
  hasItem = true;
  // With A held and B moving, the inner exchange takes B and clears moveItem, and the outer one
  // stores B and returns A.
  return std::exchange(equipmentItem, std::exchange(moveItem, {}));
}

void BlessEquipmentSpace::OnDrop(Node* object) {
  // Drops of other objects are ignored; only the node of the moving view counts.
  if (moveItem && object == &moveItem->node()) isEquipment = true;
}

void BlessEquipmentSpace::init(int i) {
  index = i;
  isEquipment = hasItem = false;
}
