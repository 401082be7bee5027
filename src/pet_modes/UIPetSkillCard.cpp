/*
 * Describes a pet skill card that extends UIPetCard and is also an IBloodSacrifice. To the base
 * card it adds a slider, a clip box, effect nodes and the pet's icon, and it has its own start and
 * frame methods.
 */
#include "pet_modes/UIPetSkillCard.h"

namespace QelPet {

DESCRIBE(UIPetSkillCard, UIPetCard, IBloodSacrifice) {
  PARTS(mSliderCd, uiPetRoot, efPosition, efScale, mClipBox, petIconEft, petIcon);
}

void UIPetSkillCard::SetData(const Value& /*data*/) { NOT_BUILT(); }

void UIPetSkillCard::onStart() { NOT_BUILT(); }

void UIPetSkillCard::OnClick() { NOT_BUILT(); }

void UIPetSkillCard::OnBloodSacrificeChanged() { NOT_BUILT(); }

void UIPetSkillCard::onFrame() { NOT_BUILT(); }

std::shared_ptr<PetData> UIPetSkillCard::CurData() const { NOT_BUILT(); }

void UIPetSkillCard::SetSkillControlUI() { NOT_BUILT(); }

void UIPetSkillCard::SetPetStandby(bool /*coloured*/) { NOT_BUILT(); }

}  // namespace QelPet
