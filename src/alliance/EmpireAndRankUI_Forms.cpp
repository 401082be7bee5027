/*
 * Holds the EmpireAndRankUI members for joining, creating, searching and editing empires, inviting
 * players and choosing a banner. The first ten methods are in the panel's HANDLERS list, the
 * others are not. The join, search and invite pages have an InitPage and a FillPage method each,
 * the create, edit and banner pages an InitPage alone.
 */
#include "alliance/EmpireAndRankUI.h"

#include "engine/time/Routine.h"

void EmpireAndRankUI::OnPreviousReqClick() { NOT_BUILT(); }

void EmpireAndRankUI::OnNextReqClick() { NOT_BUILT(); }

void EmpireAndRankUI::OnCreateEmpireClick() { NOT_BUILT(); }

void EmpireAndRankUI::OnSearchClick() { NOT_BUILT(); }

void EmpireAndRankUI::OnSaveEmpireClick() { NOT_BUILT(); }

void EmpireAndRankUI::OnDismissEmpireClick() { NOT_BUILT(); }

void EmpireAndRankUI::OnMemberInfoClick() { NOT_BUILT(); }

void EmpireAndRankUI::OnBannerBrowseClick() { NOT_BUILT(); }

// Unlike the other click handlers in this file it takes the Node, so the signal bound to it has to
// supply one.
void EmpireAndRankUI::OnBannerClick(Node* /*banner*/) { NOT_BUILT(); }

void EmpireAndRankUI::OnDismissDialogResult(bool /*result*/) { NOT_BUILT(); }

// gems and amount are both ints, so swapped arguments compile unnoticed.
void EmpireAndRankUI::EventCreateEmpire(Resource /*resource*/, int /*gems*/, int /*amount*/) {
  NOT_BUILT();
}

// Takes the base event type; fields of a particular reply can be reached only after a cast.
void EmpireAndRankUI::EnableCreateButton(const std::shared_ptr<ZVSnsEvent>& /*reply*/) {
  NOT_BUILT();
}

std::string EmpireAndRankUI::GetRequirementString(int /*selection*/) { NOT_BUILT(); }

void EmpireAndRankUI::InitPageJoinEmpire() { NOT_BUILT(); }

void EmpireAndRankUI::FillPageJoinEmpire() { NOT_BUILT(); }

// Takes the banner as a string, as InitPageEditEmpire does, so both forms can be entered with a
// banner already chosen.
void EmpireAndRankUI::InitPageCreateEmpire(const std::string& /*banner*/) { NOT_BUILT(); }

void EmpireAndRankUI::GetCurrentUnionStatus() { NOT_BUILT(); }

Routine EmpireAndRankUI::RefreshCreateUI() { NOT_BUILT(); }

void EmpireAndRankUI::CreateEmpire() { NOT_BUILT(); }

void EmpireAndRankUI::InitPageSearchEmpires() { NOT_BUILT(); }

void EmpireAndRankUI::FillPageSearchEmpires() { NOT_BUILT(); }

void EmpireAndRankUI::InitPageInvitePlayer() { NOT_BUILT(); }

void EmpireAndRankUI::FillPageInvitePlayer() { NOT_BUILT(); }

void EmpireAndRankUI::InitPageEditEmpire(const std::string& /*banner*/) { NOT_BUILT(); }

void EmpireAndRankUI::InitPageBannerSelection() { NOT_BUILT(); }
