/*
 * Describes the ranking card for a player, built on EmpireDetailCardUI. It has the same rank
 * change parts as EmpireTopCardUI, and adds the player's alliance name, ladder sprites and a drag
 * handler.
 */
#include "alliance/PlayerTopCardUI.h"

DESCRIBE(PlayerTopCardUI, EmpireDetailCardUI) {
  PARTS(m_Rank, m_RankRiseIcon, m_RankRiseLabel, m_RankFallIcon, m_RankFallLabel, m_RankKeepIcon,
        m_MenuIcon, m_EmpireName, m_Medal, m_CaesaresIcon, m_ExploiteIcon, m_Background,
        m_MyBackground, pvpUI, sprLadderBg, sprLadderLv);
  HANDLERS(OnClick, OnDrag);
}

void PlayerTopCardUI::Init(EmpireAndRankUI* /*hub*/,
                           const std::shared_ptr<PlayerRankData>& /*data*/) {
  NOT_BUILT();
}

void PlayerTopCardUI::InitPlayerAvatar() { NOT_BUILT(); }

void PlayerTopCardUI::OnClick() { NOT_BUILT(); }

void PlayerTopCardUI::OnDrag() { NOT_BUILT(); }
