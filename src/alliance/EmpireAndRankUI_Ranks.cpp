/*
 * Holds the EmpireAndRankUI members for the ranking, award and pet pages. The first six methods
 * are in the panel's HANDLERS list; the two pet return clicks further down are not.
 */
#include "alliance/EmpireAndRankUI.h"

#include "engine/time/Routine.h"

void EmpireAndRankUI::OnAwardsClick() { NOT_BUILT(); }

void EmpireAndRankUI::OnPlayerAwardsClick() { NOT_BUILT(); }

void EmpireAndRankUI::OnPlayerRuleClick() { NOT_BUILT(); }

void EmpireAndRankUI::OnPetChampionUIClose(bool /*confirm*/) { NOT_BUILT(); }

void EmpireAndRankUI::OnPetRankUIOpen() { NOT_BUILT(); }

// PetRankViewState has no enumerators in the header, so a particular value has to be made with a
// static_cast from int.
void EmpireAndRankUI::OnPetRaidViewChanged(PetRankViewState /*state*/) { NOT_BUILT(); }

void EmpireAndRankUI::InitPageTopEmpires() { NOT_BUILT(); }

void EmpireAndRankUI::FillPageTopEmpires() { NOT_BUILT(); }

void EmpireAndRankUI::InitPageTopPlayers() { NOT_BUILT(); }

void EmpireAndRankUI::InitPageTopCaesars() { NOT_BUILT(); }

void EmpireAndRankUI::FillPageTopPlayers() { NOT_BUILT(); }

// The delay is a float, and the result is a Routine returned by value, which needs the include
// above.
Routine EmpireAndRankUI::setPlayerAvatar(float /*delay*/) { NOT_BUILT(); }

void EmpireAndRankUI::InitPageLadder() { NOT_BUILT(); }

// Spelled Empires here, while the enum value is Page::EmpireAwardsDetail; a search for one does
// not find the other.
void EmpireAndRankUI::InitPageEmpiresAwardsDetail() { NOT_BUILT(); }

void EmpireAndRankUI::FillPageEmpiresAwardsDetail() { NOT_BUILT(); }

void EmpireAndRankUI::InitPagePlayerAwardsDetail() { NOT_BUILT(); }

void EmpireAndRankUI::InitPetLadder() { NOT_BUILT(); }

void EmpireAndRankUI::OnPetLadderReturnClick() { NOT_BUILT(); }

void EmpireAndRankUI::InitPetRaidView() { NOT_BUILT(); }

void EmpireAndRankUI::OnPetRankReturnClick() { NOT_BUILT(); }
