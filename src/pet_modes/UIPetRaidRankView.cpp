/*
 * Describes the raid ranking view, which has one root for the ranking and one for the members,
 * each with its own card prefab. PetRankViewState holds a main and a sub state, and a click on a
 * rank card carries the rank data of its row.
 */
#include "pet_modes/UIPetRaidRankView.h"

#include "engine/time/Routine.h"

namespace QelPet {

DESCRIBE_ENUM(PetRankViewState) { MEMBERS(MainView, SubView); }

DESCRIBE(UIPetRaidRankView, Component) {
  PARTS(goRankView, goEmpireView, pfbRankCard, pfbEmpireMemberCard, txtLeftTime, txtAwardDesc);
  HANDLERS(OnPetRankCardClick, OnCloseClick);
}

Ref<UIPetRaidRankView> UIPetRaidRankView::Open(Node* /*parent*/, const StatusDlg& /*callback*/) {
  NOT_BUILT();
}

void UIPetRaidRankView::InitData() { NOT_BUILT(); }

void UIPetRaidRankView::CheckRequestData() { NOT_BUILT(); }

void UIPetRaidRankView::ShowEmpireMemberView(bool /*show*/) { NOT_BUILT(); }

void UIPetRaidRankView::OnPetRankCardClick(const std::shared_ptr<PetRaidUnionRankData>& /*row*/) {
  NOT_BUILT();
}

void UIPetRaidRankView::OnCloseClick() { NOT_BUILT(); }

void UIPetRaidRankView::RefreshUI() { NOT_BUILT(); }

// Returns a Routine, the coroutine type that PetArena::stopAll also returns.
Routine UIPetRaidRankView::LaterLoadPlayerList() { NOT_BUILT(); }

}  // namespace QelPet
