/*
 * Describes a component that is also a Gof::IQelObserver, with three parts and one click handler.
 * SetData takes the pet, a magic id and the click callback together, so one call supplies all
 * three.
 */
#include "pet_modes/UIPetMagicCard.h"

namespace QelPet {

DESCRIBE(UIPetMagicCard, Component, Gof::IQelObserver) {
  PARTS(sprIcon, boxIcon, txtLv);
  HANDLERS(OnMagicClick);
}

void UIPetMagicCard::onDestroy() { NOT_BUILT(); }

void UIPetMagicCard::SetData(const std::shared_ptr<PetItem>& /*pet*/,
                             const std::string& /*magic_id*/, const ClickDlg& /*callback*/) {
  NOT_BUILT();
}

std::string UIPetMagicCard::MagicId() const { NOT_BUILT(); }

void UIPetMagicCard::OnMagicClick() { NOT_BUILT(); }

void UIPetMagicCard::OnDataChanged() { NOT_BUILT(); }

}  // namespace QelPet
