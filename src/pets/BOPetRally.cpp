/*
 * Describes the pet rally entry of a building's menu to the type system.
 */
#include "pets/BOPetRally.h"

namespace QelPet {

// The part is tied to the name "Info", which differs from the field's.
DESCRIBE(BOPetRally, BuildingOperate) { PART(txtInfo, "Info"); }

void BOPetRally::Init(QELBuilding* /*building*/) { NOT_BUILT(); }

void BOPetRally::OnClick() { NOT_BUILT(); }

void BOPetRally::SetInfo() { NOT_BUILT(); }

}  // namespace QelPet
