/*
 * Describes the card as a Component with two parts and one handler.
 */
#include "pet_modes/UIArmedPetSkillCard.h"

namespace QelPet {

DESCRIBE(UIArmedPetSkillCard, Component) {
  PARTS(pfbCard, selGo);
  // The handler is listed by its method name, so a rename of OnClick has to be made here too.
  HANDLERS(OnClick);
}

void UIArmedPetSkillCard::AutoSetUis(const std::shared_ptr<PetItem>& /*pet*/,
                                     const std::shared_ptr<EquipPet>& /*equipped*/) {
  NOT_BUILT();
}

void UIArmedPetSkillCard::Refresh() { NOT_BUILT(); }

void UIArmedPetSkillCard::Clear() { NOT_BUILT(); }

void UIArmedPetSkillCard::OnClick() { NOT_BUILT(); }

}  // namespace QelPet
