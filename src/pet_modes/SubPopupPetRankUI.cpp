/*
 * Describes SubPopupPetRankUI as a Component with six named parts; its description lists no
 * handlers.
 */
#include "pet_modes/SubPopupPetRankUI.h"

namespace QelPet {

DESCRIBE(SubPopupPetRankUI, Component) {
  PARTS(goNormalRoot, pfbCard, txtMyRank, txtMyAward, txtNextAwardTime, pfbLadderCnf);
}

void SubPopupPetRankUI::Open(const Action& /*shown*/) { NOT_BUILT(); }

void SubPopupPetRankUI::LoadNormalLadderData() { NOT_BUILT(); }

}  // namespace QelPet
