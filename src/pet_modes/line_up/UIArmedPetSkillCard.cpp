/*
 * Wraps a pet card for a pet that serves a hero and adds a mark driven by the equip record.
 * AutoSetUis stores both before Refresh draws them.
 */
#include "pet_modes/line_up/UIArmedPetSkillCard.h"

#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "pet_modes/cards/UIPetItemRef.h"
#include "pets/collection/PetItem.h"
#include "pets/collection/PlayerPetData.h"

namespace QelPet {

DESCRIBE(UIArmedPetSkillCard, Component) {
  PARTS(pfbCard, selGo);
  HANDLERS(OnClick);
}

void UIArmedPetSkillCard::AutoSetUis(const std::shared_ptr<PetItem>& pet,
                                     const std::shared_ptr<EquipPet>& equipped) {
  mEPet = equipped;
  pfbCard->itRef = pet;
  // The inner card stops taking clicks itself; OnClick here passes them on.
  if (auto* const collider = pfbCard->get<BoxCollider>()) collider->enabled(false);
  Refresh();
}

void UIArmedPetSkillCard::Refresh() {
  pfbCard->refresh();
  // Without an equip record there is no mark.
  selGo->active(mEPet && mEPet->is_master > 0);
}

void UIArmedPetSkillCard::Clear() {
  pfbCard->itRef = nullptr;
  // The qualified name calls the base version even if the pet card overrides it.
  pfbCard->UIItemRef::refresh(0);  // a pet card without a pet is a mistake
}

void UIArmedPetSkillCard::OnClick() { pfbCard->OnClick(); }

}  // namespace QelPet
