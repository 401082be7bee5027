/*
 * Holds the EmpireAndRankUI members for alliance war badges and war history. The first three
 * methods are in the panel's HANDLERS list.
 */
#include "alliance/EmpireAndRankUI.h"

void EmpireAndRankUI::OnActivityEWarFlags() { NOT_BUILT(); }

void EmpireAndRankUI::OnShowEWarHistory() { NOT_BUILT(); }

void EmpireAndRankUI::OnActicityInfoClick() { NOT_BUILT(); }

void EmpireAndRankUI::SetControllerButtons(bool /*active*/) { NOT_BUILT(); }

void EmpireAndRankUI::HideActivityFlags() { NOT_BUILT(); }

void EmpireAndRankUI::HideActivityHistory() { NOT_BUILT(); }

void EmpireAndRankUI::LoadBadgeList() { NOT_BUILT(); }

// The event arrives as the base type, so its data needs a cast first, as in
// EWarUIGetRewards::OnSnsRewardsReceived.
void EmpireAndRankUI::OnSnsGetBadgeListReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

void EmpireAndRankUI::InitFlags() { NOT_BUILT(); }

void EmpireAndRankUI::HideFlagCards() { NOT_BUILT(); }

// Shares its name with a method of EWarUIGetRewards, but the classes are unrelated and that one
// also takes a callback.
void EmpireAndRankUI::LoadEWarRewards(const std::shared_ptr<EWarData::FlagRewards>& /*flag*/) {
  NOT_BUILT();
}

void EmpireAndRankUI::OnSnsRewardsReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

// The result is a shared_ptr and can be empty, so callers should test it before use.
std::shared_ptr<EWarData::FlagRewards> EmpireAndRankUI::GetRewards(int /*index*/) const {
  NOT_BUILT();
}

void EmpireAndRankUI::OnSnsLoadedHistoryTrigger() { NOT_BUILT(); }

void EmpireAndRankUI::FillEWarHistory() { NOT_BUILT(); }

void EmpireAndRankUI::ClearEWarCards() { NOT_BUILT(); }
