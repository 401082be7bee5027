/*
 * Describes a ranking card built on EmpireDetailCardUI, with separate icon parts for a rank that
 * rose, fell or kept its place; rise and fall also have a label, keep has none.
 */
#include "alliance/EmpireTopCardUI.h"

DESCRIBE(EmpireTopCardUI, EmpireDetailCardUI) {
  PARTS(m_Rank, m_RankRiseIcon, m_RankRiseLabel, m_RankFallIcon, m_RankFallLabel, m_RankKeepIcon,
        m_Members, m_Medal, m_Background, m_MyBackground);
  HANDLERS(OnClick);
}

void EmpireTopCardUI::Init(EmpireAndRankUI* /*hub*/,
                           const std::shared_ptr<GuildRankData>& /*data*/) {
  NOT_BUILT();
}

void EmpireTopCardUI::OnClick() { NOT_BUILT(); }
