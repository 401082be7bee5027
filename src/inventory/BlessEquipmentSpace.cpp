/*
 * Describes a Component with one registered handler; its method bodies hold NOT_BUILT() alone.
 */
#include "inventory/BlessEquipmentSpace.h"

// OnDrop is listed by name, so renaming the method means changing this list too.
DESCRIBE(BlessEquipmentSpace, Component) { HANDLERS(OnDrop); }

void BlessEquipmentSpace::AddHoroscopeItem(HoroscopeItem* /*view*/) { NOT_BUILT(); }

void BlessEquipmentSpace::RemoveHoroscopeItem() { NOT_BUILT(); }

void BlessEquipmentSpace::SetMoveItem(HoroscopeItem* /*view*/) { NOT_BUILT(); }

Ref<HoroscopeItem> BlessEquipmentSpace::EquipmentItem() { NOT_BUILT(); }

void BlessEquipmentSpace::OnDrop(Node* /*object*/) { NOT_BUILT(); }

void BlessEquipmentSpace::init(int /*i*/) { NOT_BUILT(); }
