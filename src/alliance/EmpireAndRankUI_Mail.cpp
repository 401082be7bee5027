/*
 * Holds the EmpireAndRankUI members for the battle log and the inbox, each with an InitPage and a
 * FillPage method. None is in the panel's HANDLERS list.
 */
#include "alliance/EmpireAndRankUI.h"

void EmpireAndRankUI::InboxRefreshed() { NOT_BUILT(); }

void EmpireAndRankUI::RemoveInboxCard(const std::shared_ptr<QELMailData>& /*mail*/) { NOT_BUILT(); }

void EmpireAndRankUI::RemoveInviteCards() { NOT_BUILT(); }

// A vector of Ref to a derived card type does not convert to this one; the caller has to build a
// vector of Ref<Component>.
void EmpireAndRankUI::ResetPosition(const std::vector<Ref<Component>>& /*cards*/) { NOT_BUILT(); }

void EmpireAndRankUI::InitPageBattleLog() { NOT_BUILT(); }

void EmpireAndRankUI::FillPageBattleLog() { NOT_BUILT(); }

// Returns an int, not a bool: std::sort would read every nonzero result as true, so it cannot be
// passed there directly.
int EmpireAndRankUI::BattleLogDataComparer(const BattleLogData& /*a*/, const BattleLogData& /*b*/) {
  NOT_BUILT();
}

void EmpireAndRankUI::OnBattleLogCreated(ZVTools::ScrollItem* /*view*/) { NOT_BUILT(); }

void EmpireAndRankUI::InitPageInbox() { NOT_BUILT(); }

void EmpireAndRankUI::FillPageInbox() { NOT_BUILT(); }

Ref<ZVTools::ScrollItem> EmpireAndRankUI::GetCustomInboxPrefab(const Value& /*data*/) {
  NOT_BUILT();
}

void EmpireAndRankUI::OnInboxCardCreated(ZVTools::ScrollItem* /*view*/) { NOT_BUILT(); }

// Has the same signature as RemoveInboxCardCallback, so the compiler will not notice if one is
// bound in place of the other.
void EmpireAndRankUI::DoClearScrollItem(CardFadeEffect* /*effect*/) { NOT_BUILT(); }

void EmpireAndRankUI::RemoveInboxCardCallback(CardFadeEffect* /*effect*/) { NOT_BUILT(); }
