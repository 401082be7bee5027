/*
 * Describes a card that shows an alliance's war status. Its four root parts line up with the four
 * members of State: loading, no alliance, has alliance and war started. Two parameter groups hold
 * the widgets for the last two of these.
 */
#include "alliance/EmpireWarChoiceCardUI.h"

DESCRIBE(EmpireWarChoiceCardUI, Component) {
  PARTS(m_HasEmpireParams, m_WarStartedParams, m_RootLoading, m_RootNoEmpire, m_RootHasEmpire,
        m_RootWarStarted, m_EmpireWarUI);
  HANDLERS(OnClickEmpireWar, OnResponseWarStarted, OnResponseNotStart, OnResponseNoEmpire);
}

void EmpireWarChoiceCardUI::OnClickEmpireWar(BattleChooseUI* /*battleChooseUI*/) { NOT_BUILT(); }

void EmpireWarChoiceCardUI::OnResponseWarStarted() { NOT_BUILT(); }

void EmpireWarChoiceCardUI::OnResponseNotStart() { NOT_BUILT(); }

void EmpireWarChoiceCardUI::OnResponseNoEmpire() { NOT_BUILT(); }

void EmpireWarChoiceCardUI::SetShieldCountdown() { NOT_BUILT(); }

void EmpireWarChoiceCardUI::onWake() { NOT_BUILT(); }

void EmpireWarChoiceCardUI::onDestroy() { NOT_BUILT(); }

void EmpireWarChoiceCardUI::onEnable() { NOT_BUILT(); }

void EmpireWarChoiceCardUI::onFrame() { NOT_BUILT(); }

DESCRIBE_ENUM(EmpireWarChoiceCardUI::State) { MEMBERS(Loading, NoEmpire, HasEmpire, WarStarted); }

// Shares the banner and name with WarStartedParams but ends in a tip where that group has a star,
// so the two groups can't stand in for each other.
DESCRIBE(EmpireWarChoiceCardUI::HasEmpireParams) { FIELDS(m_Banner, m_Name, m_Tip); }

DESCRIBE(EmpireWarChoiceCardUI::WarStartedParams) { FIELDS(m_Banner, m_Name, m_Star); }
