/*
 * Describes a rank window, the record with its data and the request nested in the window's class.
 * The parts and the click handlers are listed separately.
 */
#include "pet_modes/PetChampionRankUI.h"

namespace QelPet {

DESCRIBE(PetChampionRankData) { FIELDS(rank_list, desc_list, code); }

DESCRIBE(PetChampionRankUI, Component) {
  PARTS(uiPlayers, assDesc, pfbAwardCard);
  // The handlers are listed by name, so renaming one of these methods means changing this line
  // too.
  HANDLERS(OnCloseClick, OnPetChampionClick);
}

Ref<PetChampionRankUI> PetChampionRankUI::Open(Node* /*parent*/, const CloseDlg& /*callback*/) {
  NOT_BUILT();
}

void PetChampionRankUI::RequestLeaderBoardData() { NOT_BUILT(); }

void PetChampionRankUI::ShowUI() { NOT_BUILT(); }

void PetChampionRankUI::HideUI() { NOT_BUILT(); }

void PetChampionRankUI::OnCloseClick() { NOT_BUILT(); }

void PetChampionRankUI::OnPetChampionClick() { NOT_BUILT(); }

DESCRIBE(PetChampionRankUI::SendGetLastLeaderBoard, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<PetChampionRankData> PetChampionRankUI::SendGetLastLeaderBoard::Data() {
  NOT_BUILT();
}

}  // namespace QelPet
