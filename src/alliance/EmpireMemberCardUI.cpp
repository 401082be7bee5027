/*
 * Describes EmpireMemberCardUI, which adds its own parts and the click and drag handlers to
 * EmpireDetailCardUI.
 */
#include "alliance/EmpireMemberCardUI.h"

DESCRIBE(EmpireMemberCardUI, EmpireDetailCardUI) {
  PARTS(m_Job, m_Index, m_MenuIcon, m_TroopsDonate, m_StarsDonate, m_Background, m_MyBackground,
        m_ActivityLevelIron, m_offLineDays, m_OriEmpirePoint, sprLadderBg, sprLadderLv);
  HANDLERS(OnClick, OnDrag);
}

// remainKnightCount is a non-const reference, so the caller must pass an int variable, and one
// variable can serve a whole run of cards.
void EmpireMemberCardUI::Init(EmpireAndRankUI* /*hub*/,
                              const std::shared_ptr<GuildMemberDetailData>& /*data*/, int /*index*/,
                              int& /*remainKnightCount*/) {
  NOT_BUILT();
}

void EmpireMemberCardUI::OnClick() { NOT_BUILT(); }

void EmpireMemberCardUI::OnDrag() { NOT_BUILT(); }
