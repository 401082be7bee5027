/*
 * Describes a UIItemRef that is also a Gof::IQelObserver, adding parts of its own. Pet hands out a
 * shared pointer, so a caller that keeps it keeps the pet alive; OnDataChanged brings no arguments
 * and so no hint of what changed.
 */
#include "pet_modes/UIPetItemRef.h"

namespace QelPet {

DESCRIBE(UIPetItemRef, UIItemRef, Gof::IQelObserver) {
  PARTS(showMoshen, showDefense, goNotGet, pfbStar, txtDefense);
}

void UIPetItemRef::onDestroy() { NOT_BUILT(); }

void UIPetItemRef::refresh(int /*exNum*/) { NOT_BUILT(); }

void UIPetItemRef::SetCustomLevel() { NOT_BUILT(); }

void UIPetItemRef::SetToPosition(Node* /*parent*/, Vec3 /*position*/) { NOT_BUILT(); }

void UIPetItemRef::OnDataChanged() { NOT_BUILT(); }

std::shared_ptr<PetItem> UIPetItemRef::Pet() const { NOT_BUILT(); }

void UIPetItemRef::SetPickedStatus(bool /*picked*/) { NOT_BUILT(); }

void UIPetItemRef::SetSpriteStatus(float /*grey*/) { NOT_BUILT(); }

void UIPetItemRef::AddPetViewNotify() { NOT_BUILT(); }

void UIPetItemRef::RemovePetViewNotify() { NOT_BUILT(); }

}  // namespace QelPet
