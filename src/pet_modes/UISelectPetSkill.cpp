/*
 * Describes the pet skill selection screen and the record for one main skill. The record is a
 * plain struct and lists FIELDS, whereas the screen is a Component with PARTS and a handler for a
 * pet being set.
 */
#include "pet_modes/UISelectPetSkill.h"

namespace QelPet {

DESCRIBE(UiMainSkillConf) {
  FIELDS(selSkillCard, txtSkillAtk, txtSkillDuration, txtSkillName, txtSkillDesc, mData, mIsLocked,
         master_position);
}

DESCRIBE(UISelectPetSkill, Component, IPetCardLister) {
  PARTS(pfbArmedCard, pfbBagCard, mainSkillCards);
  HANDLERS(OnPetItemSet);
}

void UISelectPetSkill::Init() { NOT_BUILT(); }

void UISelectPetSkill::OnPetCardClick(UIPetCard* /*card*/) { NOT_BUILT(); }

void UISelectPetSkill::RefreshAllUiMainSkillCards() { NOT_BUILT(); }

void UISelectPetSkill::OnPetItemSet(const std::shared_ptr<PetItem>& /*pet*/) { NOT_BUILT(); }

}  // namespace QelPet
