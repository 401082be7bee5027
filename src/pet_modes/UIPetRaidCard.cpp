/*
 * Describes a scroll item with its parts and one click handler. Init takes the row as a generic
 * Value with its index, so the row's real type is not checked at compile time.
 */
#include "pet_modes/UIPetRaidCard.h"

namespace QelPet {

DESCRIBE(UIPetRaidCard, ZVTools::ScrollItem) {
  PARTS(txtNum, txtPetLevel, sldProgress, sprIcon, sprAlias, sprAlias02, md3DRoot);
  HANDLERS(OnClick);
}

void UIPetRaidCard::Init(const Value& /*data*/, int /*index*/) { NOT_BUILT(); }

void UIPetRaidCard::RefreshUI() { NOT_BUILT(); }

bool UIPetRaidCard::IsOnline() const { NOT_BUILT(); }

bool UIPetRaidCard::IsLocked() const { NOT_BUILT(); }

void UIPetRaidCard::OnClick() { NOT_BUILT(); }

void UIPetRaidCard::Clear3dModel() { NOT_BUILT(); }

}  // namespace QelPet
