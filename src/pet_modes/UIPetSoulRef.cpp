/*
 * Describes a soul icon that extends UIItemRef by one part, sprSoulIcon, and can be cloned for an
 * inventory item.
 */
#include "pet_modes/UIPetSoulRef.h"

namespace QelPet {

DESCRIBE(UIPetSoulRef, UIItemRef) { PARTS(sprSoulIcon); }

void UIPetSoulRef::refresh(int /*exNum*/) { NOT_BUILT(); }

void UIPetSoulRef::SetToPosition(Node* /*parent*/, Vec3 /*position*/) { NOT_BUILT(); }

Ref<UIPetSoulRef> UIPetSoulRef::ClonePetSoulRef(const std::shared_ptr<Inv::Item>& /*soul*/) {
  NOT_BUILT();
}

}  // namespace QelPet
