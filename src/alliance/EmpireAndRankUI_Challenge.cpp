/*
 * Holds the EmpireAndRankUI members for the empire challenge page; OnDonateClick and
 * OnSweepChanged are in the panel's HANDLERS list.
 */
#include "alliance/EmpireAndRankUI.h"

#include "engine/time/Routine.h"

void EmpireAndRankUI::OnDonateClick() { NOT_BUILT(); }

void EmpireAndRankUI::OnSweepChanged(VipAssets_PrivilegeType /*type*/) { NOT_BUILT(); }

void EmpireAndRankUI::InitPageEmpireChallenge() { NOT_BUILT(); }

// Returning Routine by value needs the complete type, hence the extra include above.
Routine EmpireAndRankUI::ChallengeCountdown() { NOT_BUILT(); }

void EmpireAndRankUI::DisableAllCards() { NOT_BUILT(); }
